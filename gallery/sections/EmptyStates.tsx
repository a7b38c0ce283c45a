import { emptyStates, type ListEmptyType } from '@/ui/emptyStates';
import { ListEmpty } from '@/ui/ListEmpty';

import { Specimen } from '../Specimen';

const types = Object.keys(emptyStates) as ListEmptyType[];

export const EmptyStates = () =>
  types.map((type) => (
    <Specimen key={type} title={type} edgeToEdge height={260}>
      <ListEmpty type={type} />
    </Specimen>
  ));
