import { PhoneNumberInput } from '@/ui/PhoneNumberInput';
import { OrganizationNumberForm } from './OrganizationNumberForm';

export const OrganizationConfirm = () => (
  <OrganizationNumberForm
    title="電話番号"
    description="電話番号を入力してください"
    input={PhoneNumberInput}
    rules={{ required: '電話番号を入力してください' }}
    next="Auth/PasswordInput"
    idRoute="Auth/OrganizationLogIn"
  />
);
