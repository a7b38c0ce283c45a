import { createRef } from 'react';

import type { TooltipAnchor } from './TooltipMessageModalService';

export interface TooltipInfo {
  /** May hold one `<link>`, which closes the bubble and calls `onTextLinkPress`. */
  readonly text: string;
  readonly onTextLinkPress?: () => void;
  /** Shown below the text. Pressing it closes the bubble first, which would otherwise cover what the link opens. */
  readonly link?: { readonly label: string; readonly onPress: () => void };
}

/** Shows an explanation below or above a view; does nothing while the bubble component is not mounted. */
export class TooltipInfoModalService {
  static readonly tooltipInfoRef = createRef<{ onShow(anchor: TooltipAnchor, info: TooltipInfo): void }>();

  static readonly onShow = (anchor: TooltipAnchor, info: TooltipInfo) =>
    this.tooltipInfoRef.current?.onShow(anchor, info);
}
