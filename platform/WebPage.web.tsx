import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { WebPage as PhonePage, WebPageProps } from './WebPage';

/**
 * Documents run without this page's origin, else their scripts could read the stored session. A page of another
 * origin keeps its own.
 */
function sandboxOf(source: WebPageProps['source']) {
  const { protocol, origin } = new URL('uri' in source ? source.uri : '', location.href);
  const isForeign = /^https?:$/.test(protocol) && origin !== location.origin;
  const sandbox = 'allow-scripts allow-forms allow-popups allow-popups-to-escape-sandbox';
  return isForeign ? `${sandbox} allow-same-origin` : sandbox;
}

/**
 * The keyboard scrolls only what can have the focus. Escape closes the card around a document, and the wheel turned beside
 * it scrolls it: neither crosses a frame's edge by itself (`page.ts`).
 */
const documentScript = `document.documentElement.tabIndex = 0
addEventListener('keydown', ({ key }) => key === 'Escape' && parent.postMessage(key, '*'))
addEventListener('message', ({ data }) => scrollBy(0, data))`;

/** A frame's page can't be handed a script from outside: it is fetched and shown as a document that holds it. */
function useDocument(source: WebPageProps['source'], runOnLoad?: string) {
  const [fetched, setFetched] = useState<string>();
  const uri = 'uri' in source && runOnLoad ? source.uri : undefined;
  useEffect(() => {
    if (!uri) return;
    let isCurrent = true;
    fetch(uri)
      .then((response) => response.text())
      .then((html) => isCurrent && setFetched(`<base href="${encodeURI(uri)}">${html}`))
      .catch((error) => console.warn('page', error));
    return () => {
      isCurrent = false;
    };
  }, [uri]);

  const html = 'html' in source ? source.html : fetched;
  const script = runOnLoad
    ? `addEventListener('load', () => {${runOnLoad.replaceAll('</', '<\\/')}\n})`
    : documentScript;
  return html && `${html}<script>${script}</script>`;
}

export const WebPage: typeof PhonePage = ({ source, title = 'ページ', runOnLoad, style }) => {
  const html = useDocument(source, runOnLoad);
  const page = 'uri' in source && !runOnLoad ? { src: source.uri } : { srcDoc: html ?? '' };
  return (
    <View style={[styles.page, style]}>
      <iframe
        // A frame that is still loading one document can miss the next.
        key={html}
        {...page}
        title={title}
        sandbox={sandboxOf(runOnLoad ? { html: '' } : source)}
        referrerPolicy="no-referrer"
        style={{ flex: 1, border: 0 }}
      />
    </View>
  );
};

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: '#fff' } });
