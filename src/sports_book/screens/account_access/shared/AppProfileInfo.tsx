import { StyleSheet, TouchableOpacity } from 'react-native';

import { AppTheme } from '@/common/AppTheme';
import { DevConstants } from '@/common/config/DevConstants';
import { DevInfoModalService } from '@/common/overlays/DevInfoModalService';
import { AppProfileUtils } from '@/server/api/AppProfileUtils';
import { usePolledValue } from '@/ui/hooks/usePolledValue';
import { Text } from '@/ui/text/Text';

const READ_PERIOD_MILLIS = 100;

const readName = () => AppProfileUtils.coreServerVisualName;

/** Shows a developer which server the app uses, and opens the developer overlay. */
export const AppProfileInfo = () => DevConstants.isDevMode && <Badge />;

function Badge() {
  const name = usePolledValue(readName, READ_PERIOD_MILLIS);
  return (
    <TouchableOpacity accessibilityRole="button" style={styles.badge} onPress={DevInfoModalService.show}>
      <Text size={12} color="secondaryParagraph">
        <Text size="inherit" color="inherit" weight="bold">
          {'Selected Profile: '}
        </Text>
        {name}
      </Text>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  badge: {
    alignSelf: 'center',
    marginBottom: 15,
    paddingHorizontal: 12,
    paddingVertical: 5,
    borderRadius: 12,
    backgroundColor: AppTheme.colors.whiteOpacity(0.08),
  },
});
