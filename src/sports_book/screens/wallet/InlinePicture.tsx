import type { ImageIcon } from '@/ui/icons/ImageIcons';

interface Props {
  readonly Picture: ImageIcon;
  readonly size: number;
  /** How far it is moved down from the baseline, to line up with the letters. */
  readonly drop: number;
}

/** A picture inside a `Text`. */
export const InlinePicture = ({ Picture, size, drop }: Props) => (
  <Picture width={size} height={size} style={{ transform: [{ translateY: drop }] }} />
);
