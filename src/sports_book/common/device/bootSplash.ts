import { hide, preventAutoHideAsync } from 'expo-splash-screen';

/** Keeps the platform's own splash over the app until `work` has ended, well or badly. */
export async function holdBootSplashDuring(work: Promise<unknown>) {
  await Promise.allSettled([preventAutoHideAsync(), work]);
  hide();
}
