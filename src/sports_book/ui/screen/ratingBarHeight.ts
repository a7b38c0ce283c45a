import { Observable } from '@/common/Observable';

/** The height that the rating bar adds to the home tab bar, or 0. What floats above the tab bar rises by it. */
export const ratingBarHeight = new Observable(0);
