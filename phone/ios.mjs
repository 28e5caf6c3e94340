// What only an iPhone answers, or answers in its own way.
const window = { width: 390, height: 844, scale: 3, fontScale: 1 };

export const ios = (phone, { constants, send }) => {
  let requests = 0;
  return {
    PlatformConstants: constants({
      reactNativeVersion: {},
      osVersion: '18.2',
      systemName: 'iOS',
      interfaceIdiom: 'phone',
    }),
    DeviceInfo: constants({ Dimensions: { window, screen: window } }),
    SettingsManager: constants({ settings: {} }),
    LinkingManager: { openURL: async (url) => void (phone.opened = url), canOpenURL: async () => true },
    AlertManager: {
      alertWithArgs: ({ title, buttons }, answer) =>
        phone.alerts.push({
          title,
          buttons: buttons.flatMap(Object.entries).map(([key, text]) => [text, () => answer(Number(key))]),
        }),
    },
    Networking: {
      sendRequest({ method, url, headers, data, responseType }, tellId) {
        const id = ++requests;
        tellId(id);
        const formData = data.formData?.map((part) => ({ ...part, headers: Object.entries(part.headers) }));
        send(method, url, id, Object.entries(headers), { ...data, formData }, responseType);
      },
    },
  };
};

/** How long its own windows take to close, and how long its photo picker does, ms */
const closing = { window: 300, picker: 500 };

/**
 * Watches the app's windows (each a `Modal`): an iPhone opens none while another one closes, and of two that
 * close together one stays, unseen, and takes all touches.
 */
export class Windows {
  #open = new Map();
  #lastClosed = { at: 0 };
  #pickerClosed = 0;

  closePicker() {
    this.#pickerClosed = Date.now();
  }

  /** Gives what goes wrong with this drawing. */
  *faultsOf(drawn, tellDismissed) {
    const open = new Map();
    const find = (node, under) => {
      const isWindow = node.view.endsWith('ModalHostView');
      if (isWindow && node.props.visible) open.set(node.props.identifier, under);
      else if (isWindow && !node.state.isDismissed) {
        node.state.isDismissed = true;
        setTimeout(() => tellDismissed(node), closing.window);
      }
      node.children.forEach((child) => find(child, isWindow ? node.props.identifier : under));
    };
    drawn.forEach((node) => find(node));

    const now = Date.now();
    const closed = [...this.#open].filter(([id]) => !open.has(id));
    const opened = [...open].filter(([id]) => !this.#open.has(id));
    this.#open = open;
    if (closed.some(([, under]) => closed.some(([id]) => id === under))) {
      yield 'A window closes together with the one under it';
    }
    if (closed.length && now - this.#pickerClosed < closing.picker) {
      yield "A window closes together with the system's picker";
    }
    for (const [, under] of closed) this.#lastClosed = { at: now, under };
    if (
      opened.some(([, under]) => under === this.#lastClosed.under) &&
      now - this.#lastClosed.at < closing.window
    ) {
      yield 'A window opens while another one closes';
    }
  }
}
