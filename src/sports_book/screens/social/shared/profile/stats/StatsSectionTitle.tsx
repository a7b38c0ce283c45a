import { useRef } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { Constants } from '@/common/config/Constants';
import type { StatsSection } from '@/model/social/userStats';
import { Icon } from '@/ui/icons/Icon';
import type { ModalHandle } from '@/ui/modals/PortalModal';
import { Text } from '@/ui/text/Text';

import { StatsSectionInfoModal } from './StatsSectionInfoModal';

export function StatsSectionTitle({ section: { name, info, url } }: { readonly section: StatsSection }) {
  const sheet = useRef<ModalHandle>(null);
  return (
    <View style={styles.row}>
      <Text accessibilityRole="header" size={16} weight="bold" style={styles.title}>
        {name}
      </Text>
      {!!info && (
        <>
          <TouchableOpacity
            accessibilityRole="button"
            accessibilityLabel={`About ${name}`}
            hitSlop={Constants.hitSlops.small}
            onPress={() => sheet.current?.show()}
          >
            <Icon iconName="info" size={14} />
          </TouchableOpacity>
          <StatsSectionInfoModal ref={sheet} title={name} info={info} url={url} onDone={() => sheet.current?.hide()} />
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, padding: 15, paddingBottom: 10 },
  title: { flexShrink: 1 },
});
