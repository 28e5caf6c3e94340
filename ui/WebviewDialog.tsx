import { useWindowDimensions } from 'react-native';
import { AgreementCard, type AgreementProps } from './AgreementCard';

export interface WebviewDialogProps extends AgreementProps {
  /** A little lower, for a card in the middle of the screen */
  isCenterAlign?: boolean;
  acceptLicenseCheckBoxText?: string;
  /** Its box waits for the first one. */
  acceptLicenseCheckBoxText2?: string;
}

/** The card alone: its screen places it and supplies the backdrop. */
export function WebviewDialog({
  isCenterAlign = false,
  acceptLicenseCheckBoxText,
  acceptLicenseCheckBoxText2,
  ...agreement
}: WebviewDialogProps) {
  const { height } = useWindowDimensions();
  return (
    <AgreementCard
      {...agreement}
      height={height / (isCenterAlign ? 1.2 : 1.1)}
      consents={[acceptLicenseCheckBoxText, acceptLicenseCheckBoxText2]}
      cancelGap={14}
    />
  );
}
