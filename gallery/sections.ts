import { Buttons } from './sections/Buttons';
import { Icons } from './sections/Icons';
import { SmallWidgets } from './sections/SmallWidgets';
import { Texts } from './sections/Texts';

/** In the order in which the gallery shows them. */
export const sections = {
  Texts,
  Icons,
  Buttons,
  SmallWidgets,
};
