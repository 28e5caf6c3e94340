import { StyleSheet } from 'react-native';
import { TextInputField, type TextInputFieldProps } from '@/ui/TextInputField';

interface Props extends Pick<TextInputFieldProps, 'value' | 'onChangeText' | 'accessibilityLabel'> {
  /** Marks a comment that must be given. */
  isRequired?: boolean;
}

/** A comment on a question or on one of its options. */
export const IntentionCommentInput = ({ isRequired = false, ...field }: Props) => (
  <TextInputField
    {...field}
    placeholder={isRequired ? 'コメントを入力してください' : 'コメント入力'}
    placeholderColor="gray4"
    maxLength={100}
    marginBottom={0}
    style={isRequired && styles.required}
  />
);

const styles = StyleSheet.create({ required: { borderWidth: 1, borderColor: '#eb5757' } });
