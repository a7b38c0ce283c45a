import { debounce } from 'es-toolkit/function';

import { exitApp } from './exitApp';

const END_OF_DRAG_MILLIS = 300;

/** Reloads the app when the window width changes (as when device emulation is turned on), to recompute sizes. */
export function keepWindowWidth() {
  const width = () => document.documentElement.clientWidth;
  const widthAtStart = width();
  const restartIfChanged = () => width() !== widthAtStart && exitApp();
  addEventListener('resize', debounce(restartIfChanged, END_OF_DRAG_MILLIS));
}
