import DateTimePicker, { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import type { ComponentType } from 'react';
import { Platform } from 'react-native';

/** Dates are moments of the day that is meant, by the phone's calendar. */
type Choice = {
  date: Date;
  /** An earlier day can't be chosen. */
  minimum?: Date;
};

export type DateDialog = Choice & {
  confirm: string;
  cancel: string;
  onConfirm: (date: Date) => void;
  onCancel: () => void;
};

export type DateWheelsProps = Choice & { color: string; onChange: (date: Date) => void };

/** The phone's own way of choosing a day: one of the two, and neither in a browser. */
export type DatePicker = {
  /** Opens Android's dialog, which has buttons of its own. Answers how to close it. */
  openDialog?: (dialog: DateDialog) => () => void;
  /** An iPhone's wheels, to stand in a dialog of ours. */
  Wheels?: ComponentType<DateWheelsProps>;
};

const openDialog = ({ date, minimum, confirm, cancel, onConfirm, onCancel }: DateDialog) => {
  let isOpen = true;
  const whenOpen = (tell: () => void) => {
    if (isOpen) tell();
    isOpen = false;
  };
  DateTimePickerAndroid.open({
    mode: 'date',
    value: date,
    minimumDate: minimum,
    positiveButton: { label: confirm },
    negativeButton: { label: cancel },
    onValueChange: (_, chosen) => whenOpen(() => onConfirm(chosen)),
    onDismiss: () => whenOpen(onCancel),
    onError: () => whenOpen(onCancel),
  });
  return () => {
    if (isOpen) DateTimePickerAndroid.dismiss('date').catch(() => undefined);
    isOpen = false;
  };
};

const Wheels = ({ date, minimum, color, onChange }: DateWheelsProps) => (
  <DateTimePicker
    mode="date"
    display="spinner"
    locale="vi_VN"
    value={date}
    minimumDate={minimum}
    textColor={color}
    testID="date_picker.wheels"
    onValueChange={(_, chosen) => onChange(chosen)}
  />
);

export const datePicker: DatePicker = Platform.OS === 'android' ? { openDialog } : { Wheels };
