import type { ReactNode } from 'react';
import { IMLocalized, type TextKey } from '@/i18n/IMLocalized';
import { FormErrorText } from '@/ui/FormErrorText';

/** A field with what is wrong with it. */
export function FieldError({ error, children }: { error?: TextKey; children: ReactNode }) {
  return (
    <>
      {children}
      {error && <FormErrorText>{IMLocalized(error)}</FormErrorText>}
    </>
  );
}
