/**
 * For tests: plays a person at the pages that the local service's identity providers open. They take the button
 * that names `who`, or else the first one.
 */
export function playPerson(who = '', change = (address: string) => address) {
  const answer = async (url: string, source: Window) => {
    const html = await (await fetch(url)).text();
    const buttons = Array.from(new DOMParser().parseFromString(html, 'text/html').querySelectorAll('button'));
    const button = buttons.find(({ textContent }) => textContent?.includes(who)) ?? buttons[0]!;
    const { callbackUrl = '', tellFirst } = button.dataset;
    if (tellFirst) await fetch(new URL(tellFirst, url), { method: 'POST' });
    const { origin } = new URL(url);
    window.dispatchEvent(new MessageEvent('message', { data: change(callbackUrl), origin, source }));
  };
  return jest.spyOn(window, 'open').mockImplementation((url) => {
    const frame = document.body.appendChild(document.createElement('iframe'));
    const page = frame.contentWindow!;
    page.close = () => frame.remove();
    void answer(String(url), page);
    return page;
  });
}
