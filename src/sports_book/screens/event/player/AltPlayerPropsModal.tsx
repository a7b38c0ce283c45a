/*
 * Holds the request for one player's lines and shows them in a sheet that the parent opens through
 * a ref. `show` stores the request and raises the sheet. Closing clears the request, which removes
 * the content and lets the effect's cleanup report that the sheet is no longer open.
 */
import { memo, type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';

import { impact } from '@/common/device/haptics';
import type { Data__SB_SportEvent } from '@/model/feed/AdapterEvent';
import { ignoringScore } from '@/screens/event/ignoringScore';
import { PeekSheet } from '@/ui/modals/PeekSheet';
import type { ModalHandle } from '@/ui/modals/PortalModal';

import { PlayerLines } from './PlayerLines';
import type { PlayerRequest } from './playerMarkets';

export interface AltPlayerPropsModalHandle {
  show(request: PlayerRequest): void;
  hide(): void;
}

interface Props {
  readonly ref: Ref<AltPlayerPropsModalHandle>;
  readonly event: Data__SB_SportEvent;
  /** Also called with false when the sheet is unmounted while open. */
  readonly onOpenChange: (isOpen: boolean) => void;
}

/** A player's alternative lines. It is not in the overlay layer, so that the ticket opens above it. */
export const AltPlayerPropsModal = memo(function AltPlayerPropsModal({ ref, event, onOpenChange }: Props) {
  const sheet = useRef<ModalHandle>(null);
  const [request, setRequest] = useState<PlayerRequest>();

  const hide = () => sheet.current?.hide();

  // The cleanup also runs between two requests, so replacing one by another reports false and then
  // true. A new `onOpenChange` function has the same effect while the sheet is open.
  useEffect(() => {
    if (!request) return;
    onOpenChange(true);
    return () => onOpenChange(false);
  }, [request, onOpenChange]);

  useImperativeHandle(ref, () => ({
    show(pressed) {
      impact('medium');
      setRequest(pressed);
      sheet.current?.show();
    },
    hide,
  }));

  // The key joins event and player, so a change of either starts with fresh content and tab
  // choice.
  return (
    <PeekSheet
      ref={sheet}
      testID="AltPlayerPropsModal"
      disablePortal
      onStripPress={hide}
      onClose={() => setRequest(undefined)}
    >
      {(scrollOffset) =>
        request && (
          <PlayerLines
            key={`${event.conflict_fkey} ${request.playerFkey}`}
            event={event}
            request={request}
            scrollOffset={scrollOffset}
          />
        )
      }
    </PeekSheet>
  );
}, ignoringScore);
