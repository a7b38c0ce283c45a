import { Buttons } from './sections/Buttons';
import { CollapsingTabs } from './sections/CollapsingTabs';
import { Forms } from './sections/Forms';
import { Icons } from './sections/Icons';
import { LightForms } from './sections/LightForms';
import { Markup } from './sections/Markup';
import { RewardNotices } from './sections/RewardNotices';
import { Sheets } from './sections/Sheets';
import { SmallWidgets } from './sections/SmallWidgets';
import { TabBars } from './sections/TabBars';
import { Texts } from './sections/Texts';

/** In the order in which the gallery shows them. */
export const sections = {
  Texts,
  Icons,
  Buttons,
  SmallWidgets,
  Markup,
  Sheets,
  TabBars,
  CollapsingTabs,
  Forms,
  LightForms,
  RewardNotices,
};
