import { UIPickUtils } from '@/ui/picks/UIPickUtils';
import { Text } from '@/ui/text/Text';

export const PickStatus = ({ status }: { readonly status: number }) => (
  <Text weight="bold" color="purple">
    {UIPickUtils.getPickState(status)}
  </Text>
);
