/** Light, middle and shade. */
export const skins = {
  light: ['#FFE3CF', '#F4B892', '#C9805A'],
  tan: ['#F6CDA8', '#DB9A6B', '#A5623C'],
  brown: ['#CF9266', '#9E613B', '#63361A'],
  dark: ['#A06C4C', '#70442B', '#3E200F'],
  lilac: ['#D9D2FF', '#A89DF5', '#6E5FC9'],
} as const;

/** Light, middle, shade and trim. */
export const kits = {
  blue: ['#5C8BFF', '#1F35FF', '#120F8A', '#64EFFD'],
  violet: ['#A96BFF', '#7E00FF', '#3A0391', '#FF8BF3'],
  gold: ['#FFE08A', '#F2A51E', '#9A5206', '#FFFFFF'],
  red: ['#FF7A8C', '#E8204A', '#7A0726', '#FFD0D8'],
  green: ['#7DF29A', '#1FB84A', '#075A25', '#E7FFEC'],
  white: ['#FFFFFF', '#D9DCF7', '#8C8FD0', '#1F35FF'],
  cyan: ['#B4F8FF', '#26B9E8', '#0A4C8C', '#FFFFFF'],
} as const;

/** Light and shade. */
export const hairs = {
  black: ['#4A4262', '#1B1530'],
  brown: ['#8A5A3A', '#3D2112'],
  blond: ['#FFE29A', '#C98A2C'],
  red: ['#F08A4B', '#8E3312'],
  silver: ['#F2F0FF', '#9A95C9'],
} as const;

export const SHADOW = '#0B0630';

/** A player's appearance. A figure is centred on x = 0, with the top of its head at y = 0. */
export interface Figure {
  readonly skin: keyof typeof skins;
  readonly hair: keyof typeof hairs;
  readonly top: 'cap' | 'reversedCap' | 'band' | 'beanie' | 'short' | 'long' | 'bun' | 'afro';
  readonly eyes: 'open' | 'visor' | 'shades';
  readonly kit: keyof typeof kits;
  readonly pose: 'down' | 'ball' | 'crossed';
  readonly number?: number;
  readonly hasBeard?: boolean;
}
