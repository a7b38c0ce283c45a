import { useSyncExternalStore } from 'react';

import type { Observable } from '@/common/Observable';

export const useObservable = <Value>({ subscribe, get }: Observable<Value>) => useSyncExternalStore(subscribe, get);
