import { Text } from '@/ui/text/Text';

import { Plaque } from './Plaque';

interface Props {
  readonly isVisible: boolean;
  readonly onClose: () => void;
}

export const EditMessagePlaque = (props: Props) => (
  <Plaque {...props} closeLabel="Cancel editing">
    <Text size={16}>Edit message</Text>
  </Plaque>
);
