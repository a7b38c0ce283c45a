import { setClipboardText } from '@/common/device/clipboard';
import { SnackBarService } from '@/common/overlays/SnackBarService';

/** Shows `message` only if the value has reached the clipboard. */
export async function copyWithSnackBar(value: string | number, message: string) {
  if (await setClipboardText(String(value))) SnackBarService.show({ message });
}
