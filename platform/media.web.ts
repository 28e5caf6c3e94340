import type { Media, MediaFile, MediaOptions, toFormPart as toPhonePart } from './media';

/** Must be called while the browser still counts the user's tap, as every opening of a file dialog. */
function pick({ kinds }: MediaOptions, capture: boolean): Promise<MediaFile | null> {
  return new Promise((resolve) => {
    const input = document.createElement('input');
    input.type = 'file';
    input.accept = kinds.map((kind) => `${kind}/*`).join();
    if (capture) input.setAttribute('capture', 'environment');
    // Some browsers forget a file dialog whose field is not in the page.
    input.hidden = true;
    document.body.append(input);
    const finish = (file?: File) => {
      input.remove();
      resolve(file ? toMediaFile(file) : null);
    };
    input.onchange = () => finish(input.files?.[0]);
    input.oncancel = () => finish();
    input.click();
  });
}

async function toMediaFile(file: File): Promise<MediaFile> {
  const uri = URL.createObjectURL(file);
  const common = { uri, name: file.name, type: file.type, size: file.size };
  if (!file.type.startsWith('video/')) {
    // Such as an iPhone's own format in Chrome: nobody would see what is sent.
    await Object.assign(new Image(), { src: uri }).decode();
    return { ...common, kind: 'image' };
  }
  const video = await openVideo(uri).catch(() => null);
  return {
    ...common,
    kind: 'video',
    duration: video?.duration,
    width: video?.videoWidth,
    height: video?.videoHeight,
  };
}

/** How long a video may take over its length or a picture, ms: whoever has chosen it goes on without. */
const patience = 5000;

const heard = (video: HTMLVideoElement, event: 'loadedmetadata' | 'seeked') =>
  new Promise<void>((resolve, reject) => {
    video.addEventListener(event, () => resolve());
    video.addEventListener('error', () => reject(new Error('The browser cannot read this video')));
    setTimeout(resolve, patience);
  });

async function openVideo(uri: string) {
  const video = document.createElement('video');
  video.muted = true;
  video.playsInline = true;
  video.preload = 'auto';
  video.src = uri;
  await heard(video, 'loadedmetadata');
  return video;
}

export const media: Media = {
  // The browser's file dialog gives access to nothing but the file chosen in it.
  permission: async () => true,
  take: (options) => pick(options, true),
  choose: (options) => pick(options, false),
  // A browser would take as long as the video plays.
  compressVideo: async (uri) => uri,
  async still(uri) {
    const video = await openVideo(uri);
    // An iPhone loads no picture before the video moves.
    video.currentTime = 0.1;
    await heard(video, 'seeked');
    const canvas = document.createElement('canvas');
    canvas.width = video.videoWidth;
    canvas.height = video.videoHeight;
    canvas.getContext('2d')?.drawImage(video, 0, 0);
    return canvas.toDataURL('image/jpeg', 0.8);
  },
};

export const toFormPart: typeof toPhonePart = async ({ uri, name, type }) => {
  // The copy that a browser keeps of a picture it has drawn lacks the headers that let the app read it.
  const reply = await fetch(uri, { cache: 'reload' });
  const content = await reply.blob();
  // A gateway sends its log-in page, or nothing, with a good status.
  if (!reply.ok || !content.size || content.type.startsWith('text/')) throw new Error('The file is gone');
  // A browser's addresses have no ending that would tell the format.
  return new File([content], name, { type: type.includes('/') ? type : content.type || type });
};
