import { StyleSheet } from 'react-native';

import { AppUtils } from '@/store/AppUtils';
import { emailSettings } from '@/ui/form/emailSettings';

import { DateTimeInput } from './DateTimeInput';
import { LegacyInputSelect, type LegacyInputSelectProps } from './LegacyInputSelect';
import { LegacyRegularText, type LegacyRegularTextProps } from './LegacyRegularText';

const usaStates = AppUtils.getConvertedToSelectedUSAStates();

const Email = (props: LegacyRegularTextProps) => (
  <LegacyRegularText {...props} {...emailSettings} placeholder="Email" />
);

const TextArea = (props: LegacyRegularTextProps) => (
  <LegacyRegularText {...props} multiline textAlignVertical="top" containerStyle={styles.area} />
);

const USAStateSelect = (props: Omit<LegacyInputSelectProps<string>, 'data' | 'placeholder'>) => (
  <LegacyInputSelect {...props} placeholder="State" data={usaStates} />
);

/** The light form fields: white boxes with a validation mark at their right end. */
export const LegacyInput = {
  RegularText: LegacyRegularText,
  Email,
  TextArea,
  DateTime: DateTimeInput,
  Select: LegacyInputSelect,
  StateSelect: USAStateSelect,
} as const;

const styles = StyleSheet.create({ area: { height: 200 } });
