import {
  useEffect,
  useEffectEvent,
  useRef,
  useState,
  type ChangeEvent,
  type CSSProperties,
  type FormEvent,
} from 'react';
import { View } from 'react-native';
import type { CodeReader as PhoneReader } from './CodeReader';

const loadDecoder = () => import('qr/dom.js');

/** Reads from the camera; a computer without one takes a picture of the code or its text instead. */
export const CodeReader: typeof PhoneReader = ({ onCode, texts, hasOwnField = false, style }) => {
  const video = useRef<HTMLVideoElement>(null);
  const [problem, setProblem] = useState<'noCamera' | 'noCode'>();
  const report = useEffectEvent(onCode);

  useEffect(() => {
    let isOpen = true;
    let close = () => {};
    const open = async () => {
      const { QRCanvas, frameLoop, rearCamera } = await loadDecoder();
      if (!isOpen || !video.current) return;
      const camera = await rearCamera(video.current);
      if (!isOpen) return camera.stop();
      const canvas = new QRCanvas();
      const stop = frameLoop(async () => {
        const text = await camera.readFrame(canvas);
        if (isOpen && typeof text === 'string') report(text);
      }, video.current);
      close = () => {
        stop();
        camera.stop();
      };
    };
    open().catch(() => isOpen && setProblem('noCamera'));
    return () => {
      isOpen = false;
      close();
    };
  }, []);

  const readPicture = async (event: ChangeEvent<HTMLInputElement>) => {
    const file = event.target.files?.[0];
    event.target.value = '';
    if (!file) return;
    const text = await decode(file).catch(() => undefined);
    if (text) onCode(text);
    else setProblem('noCode');
  };
  const readText = (event: FormEvent<HTMLFormElement>) => {
    event.preventDefault();
    const text = String(new FormData(event.currentTarget).get('code')).trim();
    if (text) onCode(text);
  };

  return (
    <View style={[{ flex: 1, backgroundColor: '#000' }, style]}>
      <video ref={video} playsInline muted style={styles.video} />
      <form onSubmit={readText} style={styles.panel}>
        {problem ? (
          <p role="status" dir="auto" style={styles.message}>
            {texts[problem]}
          </p>
        ) : null}
        <label style={styles.button}>
          {texts.readPicture}
          <input type="file" accept="image/*" onChange={readPicture} style={styles.file} />
        </label>
        {!hasOwnField && (
          <div style={styles.row}>
            <input
              name="code"
              aria-label={texts.enterCode}
              placeholder={texts.enterCode}
              autoComplete="off"
              style={styles.field}
            />
            <button type="submit" style={styles.button}>
              {texts.read}
            </button>
          </div>
        )}
      </form>
    </View>
  );
};

async function decode(file: File) {
  const { QRCanvas } = await loadDecoder();
  const picture = await createImageBitmap(file);
  const text = await new QRCanvas({}, { cropToSquare: false }).drawImage(
    picture,
    picture.height,
    picture.width,
  );
  return typeof text === 'string' ? text : undefined;
}

const styles = {
  video: { position: 'absolute', width: '100%', height: '100%', objectFit: 'cover' },
  panel: {
    position: 'absolute',
    inset: 'auto 16px 96px',
    display: 'flex',
    flexDirection: 'column',
    gap: 8,
    maxWidth: 360,
    margin: 'auto',
    padding: 16,
    borderRadius: 12,
    background: '#fff',
    color: '#232323',
    font: '14px/21px Vododo-Veridez, sans-serif',
  },
  message: { margin: 0 },
  row: { display: 'flex', gap: 8 },
  field: { flex: 1, minWidth: 0, padding: 12, border: '1px solid #828282', borderRadius: 8, font: 'inherit' },
  button: {
    position: 'relative',
    padding: '12px 16px',
    border: 0,
    borderRadius: 8,
    background: '#1A2F62',
    color: '#fff',
    font: 'inherit',
    textAlign: 'center',
    cursor: 'pointer',
  },
  // Invisible but reachable with the keyboard.
  file: { position: 'absolute', inset: 0, opacity: 0, cursor: 'pointer' },
} satisfies Record<string, CSSProperties>;
