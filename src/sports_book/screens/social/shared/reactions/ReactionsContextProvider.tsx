import { type ReactNode, useMemo, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';

import { AppTheme } from '@/common/AppTheme';
import { SocialSelectors } from '@/store/selectors/SocialSelectors';
import { ModalBase } from '@/ui/modals/ModalBase';
import type { ModalHandle } from '@/ui/modals/PortalModal';

import { AvailableEmojisModal, EMOJI_GRID_INSET } from './AvailableEmojisModal';
import { userReactionInPick } from './emojiMappings';
import { reactToPick } from './reactToPick';
import { type OpenPick, ReactionsContext } from './useReactions';

/** Provides one emoji sheet for all the pick cards inside it. */
export function ReactionsContextProvider({ children }: { readonly children: ReactNode }) {
  const sheet = useRef<ModalHandle>(null);
  const [openPick, setOpenPick] = useState<OpenPick | null>(null);
  const emojis = useSelector(SocialSelectors.pickReactions);

  // Every card subscribes to this value, so it must not change when the sheet opens.
  const api = useMemo(
    () => ({
      onAddReactionPress(pick: OpenPick) {
        setOpenPick(pick);
        sheet.current?.show();
      },
    }),
    [],
  );

  return (
    <ReactionsContext value={api}>
      {children}
      <ModalBase ref={sheet} containerStyle={styles.sheet} contentContainerStyle={styles.content}>
        {openPick && (
          <AvailableEmojisModal
            reactions={emojis}
            myReaction={userReactionInPick(openPick.currentEmojiMapping)?.[0] ?? null}
            currencyMode={openPick.pickCurrency}
            onReaction={(emoji) => {
              reactToPick(emoji, openPick);
              sheet.current?.hide();
            }}
          />
        )}
      </ModalBase>
    </ReactionsContext>
  );
}

const styles = StyleSheet.create({
  sheet: { backgroundColor: AppTheme.colors.purple },
  content: { paddingHorizontal: EMOJI_GRID_INSET },
});
