import { useState } from 'react';
import type { PatientModel } from '@/api/rails/patientModel';
import { useSharedTablet } from '@/app/useSharedTablet';
import { AgreementModal } from '@/ui/AgreementModal';
import { PatientPasswordModal } from '@/ui/members/PatientPasswordModal';

interface Props {
  /** Who joins, unless it is somebody who has yet to become a member */
  member?: PatientModel;
  /** The terms, a fragment of HTML */
  content: string;
  texts: { txtAgree: string; txtDisagree: string };
  onAccept: () => void;
  onCancel: () => void;
}

const pageTemplate = `<!doctype html>
<html lang="ja">
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<style>
body { margin: 0; padding: 8px; color: #4f4f4f; font: 14px/1.7 sans-serif; overflow-wrap: anywhere; }
h1, h2, h3, h4 { margin: 16px 0 8px; color: #232323; font-size: 16px; }
p { margin: 0 0 12px; }
ul, ol { margin: 0 0 12px; padding-inline-start: 20px; }
table { width: 100%; border-collapse: collapse; }
th, td { padding: 6px; border: 1px solid #e0e0e0; text-align: start; vertical-align: top; }
</style>
</head>
<body>html_content</body>
</html>`;

/**
 * What the municipality asks of those who join its online care. Whoever joins agrees anew, on a tablet that a company
 * shares after their password.
 */
export function CityTermsModal({ member, content, texts, onAccept, onCancel }: Props) {
  const isSharedTablet = useSharedTablet();
  const [isVerified, setVerified] = useState(false);
  return (
    <AgreementModal
      visible
      firstStep={
        member &&
        isSharedTablet &&
        !isVerified && (
          <PatientPasswordModal
            selectedPatientId={member.id}
            selectedPatientEmail={member.email}
            onSubmit={(_keepOpen, verified) => (verified ? setVerified(true) : onCancel())}
          />
        )
      }
      source={{ html: pageTemplate.replaceAll('html_content', () => content) }}
      acceptLicenseCheckBoxText="内容を確認し、オンライン診療受診を同意します。"
      acceptLicenseCheckBoxText2="この医療機関でのオンライン診療は常に同意とする"
      acceptText={texts.txtAgree}
      cancelText={texts.txtDisagree}
      onClickAccept={onAccept}
      onClickCancel={onCancel}
      onClose={onCancel}
    />
  );
}
