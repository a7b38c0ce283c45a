import { useEffect, useState } from 'react';

import { NewestRequest } from './NewestRequest';

/** A component's own `NewestRequest`; a reply that comes after the component has gone is dropped. */
export function useNewestRequest() {
  const [newest] = useState(() => new NewestRequest());
  useEffect(() => () => newest.drop(), [newest]);
  return newest;
}
