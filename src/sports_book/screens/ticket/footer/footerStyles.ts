import { StyleSheet } from 'react-native';

export const footerStyles = StyleSheet.create({
  row: {
    height: 30,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 10,
    marginTop: 8,
    marginHorizontal: 15,
  },
});
