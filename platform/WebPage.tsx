import type { StyleProp, ViewStyle } from 'react-native';
import { WebView } from 'react-native-webview';

export type WebPageProps = {
  source: { html: string } | { uri: string };
  /** What a screen reader calls the page. */
  title?: string;
  /** A script that runs in the page once it has loaded. */
  runOnLoad?: string;
  style?: StyleProp<ViewStyle>;
};

/** A page of the web, or a document given as HTML, inside a screen. */
export function WebPage({ source, title, runOnLoad, style }: WebPageProps) {
  return (
    <WebView
      source={source}
      accessibilityLabel={title}
      injectedJavaScript={runOnLoad && `${runOnLoad};true;`}
      sharedCookiesEnabled
      thirdPartyCookiesEnabled
      startInLoadingState
      style={style}
    />
  );
}
