import { createRef, type RefObject } from 'react';
import type { View } from 'react-native';

export type TooltipAnchor = RefObject<Pick<View, 'measureInWindow'> | null>;

/** Shows a tooltip beside a view; does nothing while the tooltip component is not mounted. */
export class TooltipMessageModalService {
  static readonly tooltipMessageRef = createRef<{ onShow(anchor: TooltipAnchor, message: string): void }>();

  static readonly onShow = (anchor: TooltipAnchor, message: string) =>
    this.tooltipMessageRef.current?.onShow(anchor, message);
}
