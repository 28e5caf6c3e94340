import type { FieldPath, FieldValues } from 'react-hook-form';
import { FormField, type FormFieldProps } from './FormField';
import { TextInputField, type TextInputFieldProps } from './TextInputField';

export type FormTextFieldProps<Form extends FieldValues, Name extends FieldPath<Form>> = FormFieldProps<
  Form,
  Name
> &
  Omit<TextInputFieldProps, 'value' | 'defaultValue' | 'onChangeText'> & {
    /** What the form keeps of the typed text */
    clean?: (typed: string) => string;
    onEdit?: () => void;
  };

/** A text of a form: its label, its rules and what is wrong with it. */
export function FormTextField<Form extends FieldValues, Name extends FieldPath<Form>>({
  control,
  name,
  rules,
  clean = (typed) => typed,
  onEdit,
  ...entryProps
}: FormTextFieldProps<Form, Name>) {
  return (
    <FormField control={control} name={name} rules={rules}>
      {({ value, onChange, onBlur }) => (
        <TextInputField
          {...entryProps}
          value={value ?? ''}
          onBlur={onBlur}
          onChangeText={(typed) => {
            onChange(clean(typed));
            onEdit?.();
          }}
        />
      )}
    </FormField>
  );
}
