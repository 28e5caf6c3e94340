import { useRef, type CSSProperties } from 'react';
import type { DatePicker as PhonePicker } from './DatePicker';

const two = (value: number) => String(value).padStart(2, '0');
const day = (date: Date) =>
  `${String(date.getFullYear()).padStart(4, '0')}-${two(date.getMonth() + 1)}-${two(date.getDate())}`;
const time = (date: Date) => `${two(date.getHours())}:${two(date.getMinutes())}`;

/** The browser's own date or time field, in a dialog as on Android. */
export const DatePicker: typeof PhonePicker = (props) => {
  const { mode, value, minimumDate, maximumDate, locale = 'ja', onChange, onDismiss } = props;
  const field = useRef<HTMLInputElement>(null);
  const isDate = mode === 'date';
  const isJapanese = locale.startsWith('ja');
  const name = isJapanese ? (isDate ? '日付' : '時刻') : isDate ? 'Date' : 'Time';

  const confirm = () => {
    const picked = field.current?.value;
    if (picked) onChange(new Date(isDate ? `${picked}T${time(value)}` : `${day(value)}T${picked}`));
  };
  return (
    <div
      role="dialog"
      aria-modal
      aria-label={name}
      style={styles.backdrop}
      onKeyDown={({ key }) => key === 'Escape' && onDismiss?.()}
    >
      <form
        lang={locale}
        style={styles.card}
        onSubmit={(event) => {
          event.preventDefault();
          confirm();
        }}
      >
        <div aria-hidden style={styles.title}>
          {name}
        </div>
        <input
          key={mode}
          ref={field}
          type={mode}
          required
          autoFocus
          aria-label={name}
          defaultValue={isDate ? day(value) : time(value)}
          // A year of two digits is taken for one of the first century.
          min={isDate ? (minimumDate ? day(minimumDate) : '1900-01-01') : undefined}
          max={isDate ? (maximumDate ? day(maximumDate) : '9999-12-31') : undefined}
          style={styles.field}
        />
        <div style={styles.buttons}>
          <button type="button" style={styles.button} onClick={onDismiss}>
            {isJapanese ? 'キャンセル' : 'Cancel'}
          </button>
          <button type="submit" style={styles.button}>
            OK
          </button>
        </div>
      </form>
    </div>
  );
};

const styles = {
  backdrop: {
    position: 'absolute',
    inset: 0,
    display: 'flex',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
  card: { width: 280, padding: 20, borderRadius: 12, backgroundColor: '#fff', fontFamily: 'sans-serif' },
  title: { marginBottom: 12, color: '#4f4f4f', fontSize: 18 },
  field: {
    boxSizing: 'border-box',
    width: '100%',
    height: 50,
    padding: '0 14px',
    border: 0,
    borderRadius: 12,
    backgroundColor: '#f2f2f2',
    color: '#4f4f4f',
    font: 'inherit',
    fontSize: 18,
    outlineColor: '#54a1c5',
  },
  buttons: { display: 'flex', justifyContent: 'flex-end', marginTop: 12 },
  button: {
    padding: '10px 12px',
    border: 0,
    background: 'none',
    color: '#24708b',
    font: 'inherit',
    fontSize: 16,
    cursor: 'pointer',
  },
} satisfies Record<string, CSSProperties>;
