import { useEffect, useState } from 'react';

import { getClipboardText, setClipboardText } from '@/common/device/clipboard';
import type { Data__SB_Pick } from '@/model/picks/AdapterSBPick';
import { PubNubManager } from '@/server/social/PubNubManager';

/** `[pick, forget]`: the user's own pick, if its id was on the clipboard when the chat opened. */
export function useCopiedPick() {
  const [pick, setPick] = useState<Data__SB_Pick | null>(null);

  useEffect(() => {
    const saved = PubNubManager.lastSavedCopiedPickMeta;
    if (saved) void getClipboardText().then((text) => text === String(saved.id) && setPick(saved));
  }, []);

  function forget() {
    setPick(null);
    // The user may have copied another pick while this one was being sent.
    if (PubNubManager.lastSavedCopiedPickMeta !== pick) return;
    PubNubManager.handleSaveLastCopiedPickMeta(null);
    void setClipboardText('');
  }

  return [pick, forget] as const;
}
