import { render } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { legacy_createStore } from 'redux';

import { AppStore } from '@/store/AppStore';
import { rootReducer } from '@/store/rootReducer';
import { PortalProvider } from '@/ui/modals/Portal';

/** Renders `children` with a fresh store and the overlay layer. */
export function renderWithStore(children: ReactNode) {
  AppStore.connect(legacy_createStore(rootReducer));
  return render(
    <Provider store={AppStore.store}>
      <PortalProvider>{children}</PortalProvider>
    </Provider>,
  );
}
