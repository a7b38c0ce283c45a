import { StyleSheet } from 'react-native';

export const ROW_HEIGHT = 40;
/** Names align under the sport's name, and numbers align beside the chevrons. */
export const PADDING_HORIZONTAL = 44;

export const menuStyles = StyleSheet.create({
  name: { flex: 1 },
  count: { marginLeft: 10, fontVariant: ['tabular-nums'] },
});
