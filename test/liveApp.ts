import { legacy_createStore } from 'redux';

import { followStore } from '@/server/followStore';
import { AppStore } from '@/store/AppStore';
import { rootReducer } from '@/store/rootReducer';

// Exports the app's non-UI layers from one module, for a test to require after `freshProcess`.

export { Logger } from '@/common/Logger';
export { MemoryStorage } from '@/common/storage/MemoryStorage';
export { MixPanelGeneral } from '@/server/analytics/MixPanelGeneral';
export { CoreApiUrlManager } from '@/server/api/CoreApiUrlManager';
export { PublicCoreApi } from '@/server/api/PublicCoreApi';
export { FantasyTempMonitor } from '@/server/live/FantasyTempMonitor';
export { QuarnWebSocketStats } from '@/server/live/QuarnWebSocketStats';
export { SportsBookMonitor } from '@/server/live/SportsBookMonitor';
export { TorvelBackend } from '@/server/live/TorvelBackend';
export { TorvelHealthMonitor } from '@/server/live/TorvelHealthMonitor';
export { AppLogoutAction } from '@/store/actions/account';
export { CoreUpdateCartItemAction } from '@/store/actions/cart';
export { Data__SB_ShoppingCartProposalItem } from '@/store/records/ShoppingCartProposalItem';
export { receive as receiveSlots, sportsBook } from './fixtures/store';
export { replaceNetwork } from './replaceNetwork';
export { signIn } from './enterAs';
export { AppStore };

AppStore.connect(legacy_createStore(rootReducer));
followStore();
