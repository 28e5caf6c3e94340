import { openOutside } from '@/app/openPage';
import { settings } from '@/settings';
import { LinkedText } from '@/ui/LinkedText';

interface Props {
  children: string;
  /** The words that lead to the portal */
  highlight: string;
}

/** What must be done before the national identity card serves as an insurance card. */
export function PortalNote({ children, highlight }: Props) {
  return (
    <LinkedText
      size="s3"
      color="gray2"
      lineHeight={16}
      parts={[
        {
          pattern: highlight,
          style: { color: '#2F8CAE', textDecorationLine: 'underline' },
          onPress: () => void openOutside(settings.onlineCare.myNumberPortal),
        },
      ]}
    >
      {children}
    </LinkedText>
  );
}
