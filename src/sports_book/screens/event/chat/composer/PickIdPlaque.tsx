import { StyleSheet, TouchableOpacity } from 'react-native';

import { Icon } from '@/ui/icons/Icon';
import { Text } from '@/ui/text/Text';

import { Plaque } from './Plaque';

interface Props {
  readonly pickId: number | undefined;
  readonly isVisible: boolean;
  readonly onSubmit: () => void;
  readonly onClose: () => void;
}

/** Offers to share the pick whose id the user has copied. */
export const PickIdPlaque = ({ pickId, onSubmit, ...props }: Props) => (
  <Plaque {...props} closeLabel="Discard copied pick">
    <TouchableOpacity accessibilityRole="button" style={styles.offer} onPress={onSubmit}>
      <Text size={16} numberOfLines={1} style={styles.text}>
        {' Send copied pick:'}
        <Text size={16} weight="bold">
          {` ${pickId ?? ''}`}
        </Text>
      </Text>
      <Icon iconName="filled-checkmark" size={20} />
    </TouchableOpacity>
  </Plaque>
);

const styles = StyleSheet.create({
  // Reaches into the bar's padding, so that everything left of the cross is pressable.
  offer: {
    flex: 1,
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'center',
    marginLeft: -15,
    paddingLeft: 11,
    paddingRight: 20,
  },
  text: { flex: 1 },
});
