import { AccountSheets } from './sections/AccountSheets';
import { Buttons } from './sections/Buttons';
import { Cards } from './sections/Cards';
import { CollapsingTabs } from './sections/CollapsingTabs';
import { EmptyStates } from './sections/EmptyStates';
import { Forms } from './sections/Forms';
import { Headers } from './sections/Headers';
import { Icons } from './sections/Icons';
import { LightForms } from './sections/LightForms';
import { ListStates } from './sections/ListStates';
import { Markup } from './sections/Markup';
import { Overlays } from './sections/Overlays';
import { PickRows } from './sections/PickRows';
import { Players } from './sections/Players';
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
  Headers,
  Cards,
  Players,
  PickRows,
  ListStates,
  EmptyStates,
  Overlays,
  AccountSheets,
};
