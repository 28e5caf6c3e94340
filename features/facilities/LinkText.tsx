import { openOutside, openPage } from '@/app/openPage';
import { ThemedText } from '@/ui/ThemedText';

interface Props {
  to: string;
  /** In the app's own browser, not the system's */
  inWebBrowser?: boolean;
  children: string;
}

/** A text that opens an address: a phone number, a map or a page. */
export function LinkText({ to, inWebBrowser = false, children }: Props) {
  const open = () => void (inWebBrowser ? openPage(to) : openOutside(to));
  return (
    <ThemedText
      color="primary"
      accessibilityRole="link"
      onPress={open}
      // In a browser the toolkit's texts react to a pointer alone.
      {...{ onKeyDown: ({ key }: { key: string }) => key === 'Enter' && open() }}
    >
      {children}
    </ThemedText>
  );
}
