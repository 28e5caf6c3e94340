import {
  useEffect,
  useId,
  useRef,
  useSyncExternalStore,
  type CSSProperties,
  type KeyboardEvent,
  type SyntheticEvent,
} from 'react';
import { createPortal } from 'react-dom';
import type { AlertButton, AlertHost as PhoneHost, ShowAlert } from './alert';
import { controls, headingIn, isFocusLost, takeFocus } from './focus';

type Alert = { id: number; title: string; message?: string; buttons: AlertButton[] };

// The first one is shown, the others wait for its answer.
let alerts: Alert[] = [];
let lastId = 0;
const listeners = new Set<() => void>();

/**
 * What was pressed or had the focus before. The browser doesn't know it any more where a button is disabled until the
 * answer, and in Safari no touched button has the focus.
 */
let opener: HTMLElement | null = null;
const noteOpener = ({ target }: Event) => {
  const touched = target as Element;
  if (!touched.closest('dialog')) opener = touched.closest<HTMLElement>(controls);
};
document.addEventListener('focusin', noteOpener);
document.addEventListener('click', noteOpener, true);

function update(next: Alert[]) {
  alerts = next;
  listeners.forEach((listener) => listener());
}

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
}

export const showAlert: ShowAlert = (title, message, buttons = []) =>
  update([...alerts, { id: ++lastId, title, message, buttons: buttons.length ? buttons : [{ text: 'OK' }] }]);

export const AlertHost: typeof PhoneHost = () => {
  const alert = useSyncExternalStore(subscribe, () => alerts[0]);
  return alert ? createPortal(<AlertDialog key={alert.id} {...alert} />, document.body) : null;
};

function AlertDialog({ title, message, buttons }: Alert) {
  const dialog = useRef<HTMLDialogElement>(null);
  const id = useId();

  useEffect(() => {
    const element = dialog.current;
    // As a modal it makes the page below inert, also an open `Modal`, and keeps the focus.
    if (element?.showModal) element.showModal();
    else element?.setAttribute('open', '');
    return () => {
      element?.close?.();
      // By then the button is enabled again, or covered by the screen that the answer has led to.
      setTimeout(() => {
        if (isFocusLost()) opener?.focus({ preventScroll: true });
        // It may have gone under the alert, like the page of a member who was deleted.
        const heading = headingIn(document);
        if (heading && isFocusLost()) takeFocus(heading);
      }, 300);
    };
  }, []);

  const answer = (button: AlertButton) => {
    update(alerts.slice(1));
    button.onPress?.();
  };
  /** Only its buttons answer it. */
  const stay = (event: SyntheticEvent) => {
    event.preventDefault();
    event.stopPropagation();
  };
  const stayAtEscape = (event: KeyboardEvent) => event.key === 'Escape' && stay(event);

  const column = buttons.length > 2;
  return (
    <dialog
      ref={dialog}
      role="alertdialog"
      aria-labelledby={`${id}title`}
      aria-describedby={message ? `${id}message` : undefined}
      style={styles.dialog}
      onCancel={stay}
      // Android's back button closes it at the second press all the same. An answered one is gone by now.
      onClose={() => dialog.current?.showModal()}
      onKeyDown={stayAtEscape}
      // A `Modal` of react-native-web closes at this event, also below the alert.
      onKeyUp={stayAtEscape}
    >
      <h2 id={`${id}title`} dir="auto" style={styles.title}>
        {title}
      </h2>
      {message ? (
        <p id={`${id}message`} dir="auto" style={styles.message}>
          {message}
        </p>
      ) : null}
      <div style={{ ...styles.buttons, flexDirection: column ? 'column' : 'row' }}>
        {buttons.map((button, index) => (
          <button
            key={index}
            type="button"
            onClick={() => answer(button)}
            style={{
              ...styles.button,
              ...styles[button.style ?? 'default'],
              ...(column && styles.row),
              ...(index > 0 && (column ? styles.below : styles.beside)),
            }}
          >
            {button.text}
          </button>
        ))}
      </div>
    </dialog>
  );
}

const line = '1px solid #e0e0e0';
const styles = {
  dialog: {
    boxSizing: 'border-box',
    width: 'min(320px, calc(100vw - 48px))',
    maxHeight: 'calc(100vh - 48px)',
    margin: 'auto',
    padding: 0,
    border: 0,
    borderRadius: 12,
    overflowY: 'auto',
    overflowWrap: 'anywhere',
    // Between Japanese phrases, where a browser knows them: the last "い。" would stand alone.
    wordBreak: 'auto-phrase',
    color: '#232323',
    background: '#fff',
    boxShadow: '0 0 0 100vmax rgba(0, 0, 0, 0.4)',
    fontFamily: 'Vododo-Veridez, sans-serif',
    textAlign: 'center',
    whiteSpace: 'pre-wrap',
  },
  title: { margin: '24px 20px', font: '16px/24px Ronoto-Bold, sans-serif' },
  message: { margin: '-16px 20px 24px', fontSize: 14, lineHeight: '21px', color: '#4f4f4f' },
  buttons: { display: 'flex', borderTop: line },
  button: {
    flex: '1 1 0',
    minHeight: 48,
    padding: '12px 8px',
    border: 0,
    background: 'none',
    font: '16px/24px Ronoto-Bold, sans-serif',
    cursor: 'pointer',
    // Within the button: the dialog's edge cuts off what lies beyond it.
    outlineOffset: -3,
  },
  row: { flex: 'none' },
  below: { borderTop: line },
  beside: { borderLeft: line },
  default: { color: '#1A2F62' },
  cancel: { color: '#4f4f4f', fontFamily: 'Vododo-Veridez, sans-serif' },
  destructive: { color: '#c62828' },
} satisfies Record<string, CSSProperties>;
