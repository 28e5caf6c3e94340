import type { VideoPlayer as PhonePlayer } from './VideoPlayer';

export const VideoPlayer: typeof PhonePlayer = ({ uri }) => (
  <video
    src={uri}
    controls
    autoPlay
    playsInline
    // A tap on the controls is none on the frame around them.
    onClick={(event) => event.stopPropagation()}
    style={{ position: 'absolute', inset: 0, width: '100%', height: '100%', objectFit: 'contain' }}
  />
);
