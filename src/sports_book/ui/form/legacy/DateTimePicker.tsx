import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';

import { AppTheme } from '@/common/AppTheme';
import { DatePicker } from '@/common/device/DatePicker';
import { AppUtils } from '@/store/AppUtils';
import { useStableHandler } from '@/ui/hooks/useStableHandler';
import { ModalBase } from '@/ui/modals/ModalBase';
import type { ModalHandle } from '@/ui/modals/PortalModal';

const EARLIEST_DATE = new Date(1900, 0, 1);

export type DateTimePickerHandle = Pick<ModalHandle, 'show'>;

interface Props {
  readonly ref: Ref<DateTimePickerHandle>;
  readonly value: Date;
  readonly onChange: (date: Date) => void;
  /** Called after the picker closes, whether or not a date was chosen. */
  readonly onBlur?: () => void;
}

/** Picks a day that is not in the future. */
export const DateTimePicker = (props: Props) =>
  AppUtils.isPlatformAndroid ? <PickerDialog {...props} /> : <PickerSheet {...props} />;

function PickerDialog({ ref, value, onChange, onBlur }: Props) {
  const [openedAt, setOpenedAt] = useState<Date>();
  useImperativeHandle(ref, () => ({ show: () => setOpenedAt(new Date()) }));
  // A new handler identity would reopen the dialog and reset its wheels.
  const onDismiss = useStableHandler(() => {
    setOpenedAt(undefined);
    onBlur?.();
  });
  const onPicked = useStableHandler((date: Date) => {
    onChange(date);
    onDismiss();
  });

  if (!openedAt) return null;
  return (
    <DatePicker
      value={value}
      minimumDate={EARLIEST_DATE}
      maximumDate={openedAt}
      textColor={AppTheme.colors.purple}
      onChange={onPicked}
      onDismiss={onDismiss}
    />
  );
}

function PickerSheet({ ref, value, onChange, onBlur }: Props) {
  const sheet = useRef<ModalHandle>(null);
  const [openedAt, setOpenedAt] = useState<Date>();
  useImperativeHandle(ref, () => ({ show: () => sheet.current?.show() }));
  // Turning a wheel must not drag the sheet shut.
  return (
    <ModalBase
      ref={sheet}
      disableSwipe
      hidePullItem
      contentContainerStyle={styles.sheet}
      onShow={() => setOpenedAt(new Date())}
      onClose={onBlur}
    >
      <DatePicker value={value} maximumDate={openedAt} textColor={AppTheme.colors.white} onChange={onChange} />
    </ModalBase>
  );
}

const styles = StyleSheet.create({ sheet: { alignItems: 'center', justifyContent: 'flex-end' } });
