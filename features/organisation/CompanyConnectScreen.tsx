import { openRoute } from '@/app/navigation';
import { IMLocalized } from '@/i18n/IMLocalized';
import { GradientButton } from '@/ui/GradientButton';
import { OrganizationScreen } from '@/ui/OrganizationScreen';

/** The ways to link the account to a company. */
export const CompanyConnectScreen = () => (
  <OrganizationScreen
    title={IMLocalized('txt_cooparate_user_registration')}
    description={IMLocalized('txt_company_connect_screen_description')}
  >
    <GradientButton size="xl" onPress={() => openRoute('CompanyLinkScreen')}>
      {IMLocalized('txt_register_with_company')}
    </GradientButton>
  </OrganizationScreen>
);
