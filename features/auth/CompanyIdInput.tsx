import { StyleSheet } from 'react-native';
import { nationalNumber } from '@/ui/PhoneNumberInput';
import { TextInputField } from '@/ui/TextInputField';

interface Props {
  /** Told the ID in the form of a Japanese phone number, the log-in name that the server knows. */
  onChangeText: (login: string) => void;
  label?: string;
}

export const CompanyIdInput = ({ onChangeText, label = '会社ID' }: Props) => (
  <TextInputField
    label={label}
    placeholder="8012345678"
    keyboardType="numeric"
    onChangeText={(typed) => onChangeText(`+81${nationalNumber(typed, '81')}`)}
    style={styles.entry}
  />
);

const styles = StyleSheet.create({ entry: { height: 54, paddingStart: 90 } });
