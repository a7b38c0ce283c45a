import { render } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { legacy_createStore } from 'redux';

import { AppStore } from '@/store/AppStore';
import { rootReducer } from '@/store/rootReducer';
import { PortalProvider } from '@/ui/modals/Portal';

/** Draws something over a fresh store, with the overlay layer around it. */
export function renderWithStore(children: ReactNode) {
  AppStore.connect(legacy_createStore(rootReducer));
  return render(
    <Provider store={AppStore.store}>
      <PortalProvider>{children}</PortalProvider>
    </Provider>,
  );
}
