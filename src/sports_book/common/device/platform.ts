import { Platform } from 'react-native';

export const platformName: 'ios' | 'android' = Platform.OS === 'android' ? 'android' : 'ios';
