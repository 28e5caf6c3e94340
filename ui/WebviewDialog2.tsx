import { useWindowDimensions } from 'react-native';
import { AgreementCard, type AgreementProps } from './AgreementCard';

interface Props extends AgreementProps {
  acceptLicenseCheckBoxText?: string;
}

/** The agreement card of the sign-up, lower than `WebviewDialog` and with a light check box. */
export function WebviewDialog2({ acceptLicenseCheckBoxText, ...agreement }: Props) {
  const { height } = useWindowDimensions();
  return (
    <AgreementCard
      {...agreement}
      height={height / 1.3}
      consents={[acceptLicenseCheckBoxText]}
      lightCheckBoxes
      cancelGap={18}
    />
  );
}
