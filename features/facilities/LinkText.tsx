import { openOutside, openPage } from '@/app/openPage';
import { link } from '@/ui/LinkedText';
import { ThemedText } from '@/ui/ThemedText';

interface Props {
  to: string;
  /** In the app's own browser, not the system's */
  inWebBrowser?: boolean;
  children: string;
}

/** A text that opens an address: a phone number, a map or a page. */
export const LinkText = ({ to, inWebBrowser = false, children }: Props) => (
  <ThemedText color="primary" {...link(() => void (inWebBrowser ? openPage(to) : openOutside(to)))}>
    {children}
  </ThemedText>
);
