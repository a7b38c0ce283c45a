import type * as device from './clipboard';

/** A browser may deny access, and has no clipboard at all on a page that is not secure. */
export const setClipboardText: typeof device.setClipboardText = async (text) => {
  try {
    await navigator.clipboard.writeText(text);
    return true;
  } catch {
    return false;
  }
};

export const getClipboardText: typeof device.getClipboardText = async () => {
  try {
    return await navigator.clipboard.readText();
  } catch {
    return '';
  }
};
