import type { Context } from 'hono';
import { html } from 'hono/html';
import { isLocalOrigin } from './localOrigin';

interface Choice {
  label: string;
  note?: string;
  callbackUrl: string;
  /** Posted to the provider before the user goes back. */
  tellFirst?: string;
}

/**
 * A page of an identity provider: its buttons send the user back to the app.
 *
 * The browser build cannot receive an address with a scheme of its own. There the app opens the page
 * in a window (`window.open`, without "noopener"), and the page posts the address to its opener,
 * to exactly the origin that opened it. On a phone the page follows the address itself.
 */
export function identityPage(c: Context, page: { title: string; text: string; buttons: Choice[] }) {
  const referer = c.req.header('referer') ?? '';
  const opener = isLocalOrigin(referer) ? new URL(referer).origin : '';
  return c.html(
    html`<!doctype html>
      <html lang="ja">
        <head>
          <meta charset="utf-8" />
          <meta name="viewport" content="width=device-width, initial-scale=1" />
          <title>${page.title}</title>
          <style>
            body {
              max-width: 420px;
              margin: 0 auto;
              padding: 32px 24px;
              color: #333;
              font: 16px/1.7 sans-serif;
            }
            h1 {
              font-size: 22px;
            }
            button {
              display: block;
              width: 100%;
              margin: 12px 0;
              padding: 14px 16px;
              border: 1px solid #bbb;
              border-radius: 10px;
              background: #fff;
              color: inherit;
              font: inherit;
              text-align: left;
              cursor: pointer;
            }
            small {
              display: block;
              color: #666;
            }
            footer {
              margin-top: 32px;
              color: #666;
              font-size: 13px;
            }
          </style>
        </head>
        <body data-opener="${opener}">
          <h1>${page.title}</h1>
          <p>${page.text}</p>
          ${page.buttons.map(
            ({ label, note = '', callbackUrl, tellFirst = '' }) =>
              html`<button data-callback-url="${callbackUrl}" data-tell-first="${tellFirst}">
                ${label}<small>${note}</small>
              </button>`,
          )}
          <footer>開発用の画面です。実在の認証サービスには接続しません。</footer>
          <script>
            for (const button of document.querySelectorAll('button')) {
              button.onclick = async () => {
                const { callbackUrl, tellFirst } = button.dataset;
                if (tellFirst) await fetch(tellFirst, { method: 'POST' });
                const { opener } = document.body.dataset;
                if (!window.opener || !opener) return void (location.href = callbackUrl);
                // The app closes this window: a message from one that has gone has no sender.
                window.opener.postMessage(callbackUrl, opener);
              };
            }
          </script>
        </body>
      </html>`,
  );
}

/** Only addresses of the app itself are registered with the providers. */
export function isAppAddress(address: string | undefined): address is string {
  return /^com\.[a-z\d.-]+:\/.+/i.test(address ?? '');
}

export function withQuery(address: string, query: Record<string, string>) {
  return `${address}${address.includes('?') ? '&' : '?'}${new URLSearchParams(query)}`;
}
