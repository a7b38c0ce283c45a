import { isAvailableAsync, requestReview } from 'expo-store-review';

/**
 * Requests the store's in-app rating prompt; the store decides whether to show it. Resolves to the text of an error,
 * or to an empty string.
 */
export async function requestStoreReview(): Promise<string> {
  try {
    // Where there is no prompt, the library would leave the app for the store page.
    if (await isAvailableAsync()) await requestReview();
    return '';
  } catch (error) {
    return error instanceof Error ? error.message : '';
  }
}
