import { render } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { legacy_createStore } from 'redux';

import { AppStore } from '@/store/AppStore';
import { rootReducer } from '@/store/rootReducer';
import { PortalProvider } from '@/ui/modals/Portal';

/** The store that is connected now, and the overlay layer. */
export const Providers = ({ children }: { readonly children: ReactNode }) => (
  <Provider store={AppStore.store}>
    <PortalProvider>{children}</PortalProvider>
  </Provider>
);

/** Renders `children` with a fresh store and the overlay layer. */
export function renderWithStore(children: ReactNode) {
  AppStore.connect(legacy_createStore(rootReducer));
  return render(<Providers>{children}</Providers>);
}
