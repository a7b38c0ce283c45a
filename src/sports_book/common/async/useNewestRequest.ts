import { useEffect, useState } from 'react';

import { NewestRequest } from './NewestRequest';

/** A `NewestRequest` per component; a reply that arrives after unmount is dropped. */
export function useNewestRequest() {
  const [newest] = useState(() => new NewestRequest());
  useEffect(() => () => newest.drop(), [newest]);
  return newest;
}
