import { ImageIcons } from '@/ui/icons/ImageIcons';
import { InlinePicture } from '@/ui/text/InlinePicture';

/** The XP picture inside a text of this size. */
export const XpMark = ({ size }: { readonly size: number }) => (
  <InlinePicture Picture={ImageIcons.xpIcon} size={size} drop={0.15 * size} />
);
