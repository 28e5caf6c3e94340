import { CompanyIdInput } from './CompanyIdInput';
import { OrganizationNumberForm } from './OrganizationNumberForm';

/** The ID that a company hands out stands in for the mobile number. */
export const OrganizationIdLogIn = () => (
  <OrganizationNumberForm
    title="会社ID"
    description="会社から配られた11桁のIDを入力してください。"
    input={CompanyIdInput}
    rules={{ required: '11桁の番号を入力してください' }}
    next="Auth/OrganizationPasswordInput"
  />
);
