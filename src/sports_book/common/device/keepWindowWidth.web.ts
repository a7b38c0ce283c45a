import { debounce } from 'es-toolkit/function';

import { exitApp } from './exitApp';

const END_OF_DRAG_MILLIS = 300;

/** A window of another width, as when the device view is switched on, is another phone: the app starts afresh. */
export function keepWindowWidth() {
  const width = () => document.documentElement.clientWidth;
  const widthAtStart = width();
  const restartIfChanged = () => width() !== widthAtStart && exitApp();
  addEventListener('resize', debounce(restartIfChanged, END_OF_DRAG_MILLIS));
}
