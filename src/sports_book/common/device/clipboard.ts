import { getStringAsync, setStringAsync } from 'expo-clipboard';

/** Resolves to whether the text is now on the clipboard. */
export const setClipboardText = (text: string): Promise<boolean> => setStringAsync(text).catch(() => false);

/** iOS asks the user for permission, so read only when there is a reason to. Empty if access is denied. */
export const getClipboardText = (): Promise<string> => getStringAsync().catch(() => '');
