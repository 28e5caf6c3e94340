import { PhoneNumberInput } from '@/ui/PhoneNumberInput';
import { OrganizationNumberForm } from './OrganizationNumberForm';

export const OrganizationLogIn = () => (
  <OrganizationNumberForm
    title="電話番号"
    description="電話番号を入力してください"
    input={PhoneNumberInput}
    rules={{
      required: '電話番号を入力してください',
      minLength: { value: 11, message: '有効な電話番号を入力してください' },
    }}
    next="Auth/OrganizationPasswordInput"
    idRoute="Auth/OrganizationIdLogIn"
  />
);
