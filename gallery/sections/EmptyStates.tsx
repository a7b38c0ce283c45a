/*
 * Draws ListEmpty once for each key of emptyStates, so an entry added there appears here by
 * itself.
 */
import { emptyStates, type ListEmptyType } from '@/ui/status/emptyStates';
import { ListEmpty } from '@/ui/status/ListEmpty';

import { Specimen } from '../Specimen';

/**
 * Object.keys is typed as string[], hence the cast.
 */
const types = Object.keys(emptyStates) as ListEmptyType[];

export const EmptyStates = () =>
  types.map((type) => (
    <Specimen key={type} title={type} edgeToEdge height={260}>
      <ListEmpty type={type} />
    </Specimen>
  ));
