import NativePicker, { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, type ReactNode } from 'react';
import { Platform } from 'react-native';

export interface DatePickerProps {
  mode: 'date' | 'time';
  value: Date;
  minimumDate?: Date;
  maximumDate?: Date;
  /** Locale tag such as "ja-JP" */
  locale?: string;
  /** Told each turn of the wheels on iOS, the confirmed value elsewhere. */
  onChange: (value: Date) => void;
  /** The picker's own dialog was closed without a choice. */
  onDismiss?: () => void;
}

/** The system's picker: wheels inside the screen on iOS, a dialog of its own elsewhere. */
export function DatePicker({ onChange, ...props }: DatePickerProps): ReactNode {
  if (Platform.OS === 'android') return <AndroidDialog key={props.mode} {...props} onChange={onChange} />;
  const { onDismiss, ...wheels } = props;
  return <NativePicker {...wheels} display="spinner" onValueChange={(_, value) => onChange(value)} />;
}

/** Closes while another screen covers its own, such as a notice that is tapped meanwhile. */
function AndroidDialog(props: DatePickerProps) {
  const isFocused = useIsFocused();
  const latest = useRef(props);
  useEffect(() => {
    latest.current = props;
  });
  useEffect(() => {
    if (!isFocused) return;
    let isOpen = true;
    const { mode, value, minimumDate, maximumDate } = latest.current;
    DateTimePickerAndroid.open({
      mode,
      value,
      minimumDate,
      maximumDate,
      display: 'spinner',
      is24Hour: true,
      onValueChange: (_, picked) => latest.current.onChange(picked),
      onDismiss: () => isOpen && latest.current.onDismiss?.(),
    });
    return () => {
      // A dialog that closes with its screen has nobody to tell: the way back would lead out of the next one.
      isOpen = false;
      void DateTimePickerAndroid.dismiss(mode);
    };
  }, [isFocused]);
  return null;
}
