/*
 * Shows an empty state for the cashier, with a button that opens the web shop.
 */
import { StyleSheet } from 'react-native';

import { AppConfig } from '@/common/config/AppConfig';
import { AppUtils } from '@/store/AppUtils';
import { Button } from '@/ui/controls/Button';
import { ListEmpty } from '@/ui/status/ListEmpty';

/** Shown where the app may not sell cash bundles. */
export function DisabledState() {
  // With no address configured, the button is left out and the empty state stands alone, so a
  // press cannot open an empty address.
  const url = AppConfig.webShopUrl;
  return (
    <ListEmpty type="cashier">
      {!!url && (
        <Button
          label="Continue on Website"
          containerStyle={styles.button}
          onPress={() => void AppUtils.openUrlPreview(url)}
        />
      )}
    </ListEmpty>
  );
}

const styles = StyleSheet.create({ button: { marginTop: 10 } });
