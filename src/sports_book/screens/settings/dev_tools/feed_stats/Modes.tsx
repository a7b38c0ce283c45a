/*
 * Offers one switch for each statistics strip and passes a press on to the owner, which decides
 * what to show.
 */
import { StyleSheet, View } from 'react-native';

import { SwitchToggle } from '@/screens/settings/dev_tools/SwitchToggle';
import { Title } from '@/screens/settings/dev_tools/Title';
import { Text } from '@/ui/text/Text';

/**
 * Both callbacks report a press and carry no new state, since the switches here can only ask for a
 * strip to open.
 */
interface Props {
  readonly onTorvelToggleChange: () => void;
  readonly onLegacyToggleChange: () => void;
}

/** Opens a statistics strip. The strip replaces this panel, so both switches are always off here. */
export const Modes = ({ onTorvelToggleChange, onLegacyToggleChange }: Props) => (
  <>
    <Title title="Modes:" />
    <PublicFeedStatsSwitch title="Is Torvel Public Feed Mode Enabled ?" onChange={onTorvelToggleChange} />
    <PublicFeedStatsSwitch title="Is Legacy Public Feed Mode Enabled ?" onChange={onLegacyToggleChange} />
  </>
);

/**
 * The fixed `isActive` keeps the knob at rest after a press; what the user sees is the strip
 * taking the panel's place. The title is also the switch's name for screen readers.
 */
const PublicFeedStatsSwitch = ({ title, onChange }: { readonly title: string; readonly onChange: () => void }) => (
  <View style={styles.row}>
    <Text size={18} weight="bold">
      {title}
    </Text>
    <SwitchToggle testID="PublicFeedStatsSwitch.toggle" label={title} isActive={false} onPress={onChange} />
  </View>
);

const styles = StyleSheet.create({ row: { gap: 8, marginTop: 10, marginHorizontal: 5 } });
