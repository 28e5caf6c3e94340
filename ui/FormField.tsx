import type { ReactNode } from 'react';
import {
  Controller,
  type Control,
  type ControllerRenderProps,
  type FieldPath,
  type FieldValues,
  type RegisterOptions,
} from 'react-hook-form';
import { FormErrorText } from './FormErrorText';

export interface FormFieldProps<Form extends FieldValues, Name extends FieldPath<Form>> {
  control: Control<Form>;
  name: Name;
  /** With the texts that say what is wrong */
  rules?: Pick<RegisterOptions<Form, Name>, 'required' | 'minLength' | 'maxLength' | 'pattern' | 'validate'>;
}

/** Any input of a form, with what is wrong under it; `FormTextField` is the usual one. */
export function FormField<Form extends FieldValues, Name extends FieldPath<Form>>({
  children,
  ...props
}: FormFieldProps<Form, Name> & {
  children: (field: ControllerRenderProps<Form, Name>, isWrong: boolean) => ReactNode;
}) {
  return (
    <Controller
      {...props}
      render={({ field, fieldState: { error } }) => (
        <>
          {children(field, error !== undefined)}
          {error && <FormErrorText>{error.message}</FormErrorText>}
        </>
      )}
    />
  );
}
