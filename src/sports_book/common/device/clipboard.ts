import { setStringAsync } from 'expo-clipboard';

/** Resolves to whether the text is now on the clipboard. */
export const setClipboardText = (text: string): Promise<boolean> => setStringAsync(text).catch(() => false);
