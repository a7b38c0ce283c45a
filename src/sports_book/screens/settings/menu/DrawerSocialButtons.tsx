import { StyleSheet, View } from 'react-native';

import { Constants } from '@/common/config/Constants';
import { AppUtils } from '@/store/AppUtils';
import { Button } from '@/ui/controls/Button';

const networks = [
  { name: 'twitter', label: 'X (Twitter)' },
  { name: 'instagram', label: 'Instagram' },
] as const;

export const DrawerSocialButtons = () => (
  <View style={styles.row}>
    {networks.map(({ name, label }) => (
      <Button
        key={name}
        label={label}
        iconName={name}
        size="small"
        type="secondary"
        preset="flex"
        onPress={() => AppUtils.openRemoteUrl(Constants.remoteUrls[name])}
      />
    ))}
  </View>
);

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: 15, marginTop: 5, marginHorizontal: 15 } });
