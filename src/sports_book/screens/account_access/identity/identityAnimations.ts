import type { ImageProps } from 'expo-image';

/** One picture of an animation, and how far it swings to either side during a loop. */
export interface Layer {
  readonly source: ImageProps['source'];
  /** In points. With both, the layer moves in a circle. */
  readonly x?: number;
  readonly y?: number;
  readonly scale?: number;
  /** The opacity that the layer loses at its faintest. */
  readonly fade?: number;
}

const backdrop: readonly Layer[] = [
  { source: require('@/assets/pictures/identity/glow.webp'), scale: 0.05 },
  { source: require('@/assets/pictures/identity/sparks.webp'), fade: 0.7 },
];

/** The layers of each animation, from back to front. */
export const identityAnimations = {
  phone: [
    ...backdrop,
    { source: require('@/assets/pictures/identity/phone.webp') },
    { source: require('@/assets/pictures/identity/scanLine.webp'), y: 36 },
    { source: require('@/assets/pictures/identity/seal.webp'), y: -5 },
  ],
  magnifier: [
    ...backdrop,
    { source: require('@/assets/pictures/identity/idCard.webp'), y: -3 },
    { source: require('@/assets/pictures/identity/magnifier.webp'), x: 46, y: 18 },
  ],
  sensitiveEnvelope: [
    ...backdrop,
    { source: require('@/assets/pictures/identity/envelope.webp'), y: 5 },
    { source: require('@/assets/pictures/identity/shield.webp'), y: -5, scale: 0.03 },
  ],
} satisfies Record<string, readonly Layer[]>;
