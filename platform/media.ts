import * as ImagePicker from 'expo-image-picker';
import { Platform } from 'react-native';
import { createVideoThumbnail, Video } from 'react-native-compressor';
import { giveUpOnceStill } from './http';
import { wait } from './wait';

export type MediaKind = 'image' | 'video';

export type MediaFile = {
  uri: string;
  kind: MediaKind;
  name: string;
  /** The file's media type, e.g. "image/jpeg". */
  type: string;
  width?: number;
  height?: number;
  size?: number;
  /** Seconds, of a video; nothing when the device cannot read it, NaN when a browser doesn't tell in time. */
  duration?: number;
};

export type MediaOptions = {
  kinds: MediaKind[];
  /** The user cuts the picture to these proportions, or as they like, where the device has a tool for it. */
  crop?: [width: number, height: number] | 'free';
  /** Of pictures, from 0 for the smallest file to 1, which is what they have when nothing is said */
  quality?: number;
  /** Seconds that the camera records at most. */
  maxDuration?: number;
};

export type Media = {
  /** Asks the system for access to the camera or the photo library; gives whether it was granted. */
  permission(source: 'camera' | 'library'): Promise<boolean>;
  /** Opens the camera; null when the user takes nothing. */
  take(options: MediaOptions): Promise<MediaFile | null>;
  /** Opens the photo library; null when the user chooses nothing. */
  choose(options: MediaOptions): Promise<MediaFile | null>;
  /** Makes a video smaller, where the device can: about 1 Mbit/s, its longer side at most 960 px. */
  compressVideo(uri: string): Promise<string>;
  /** A still picture of a video. */
  still(uri: string): Promise<string>;
};

/** An iPhone cuts squares only, which would take the ends off an insurance card. */
const canCut = (crop: MediaOptions['crop']) =>
  crop !== undefined && (Platform.OS !== 'ios' || (crop !== 'free' && crop[0] === crop[1]));

function pickerOptions({
  kinds,
  crop,
  quality = 1,
  maxDuration,
}: MediaOptions): ImagePicker.ImagePickerOptions {
  return {
    mediaTypes: kinds.map((kind) => (kind === 'image' ? 'images' : 'videos')),
    allowsEditing: canCut(crop),
    aspect: crop === 'free' ? undefined : crop,
    quality,
    // Not in Apple's own format, which a doctor's browser may not show
    preferredAssetRepresentationMode: ImagePicker.UIImagePickerPreferredAssetRepresentationMode.Compatible,
    videoQuality: ImagePicker.UIImagePickerControllerQualityType.High,
    videoMaxDuration: maxDuration,
    // An iPhone short of room has its videos in iCloud.
    shouldDownloadFromNetwork: true,
  };
}

function toMediaFile({ assets }: ImagePicker.ImagePickerResult): MediaFile | null {
  const asset = assets?.[0];
  if (!asset) return null;
  const kind = asset.type === 'video' ? 'video' : 'image';
  return {
    uri: asset.uri,
    kind,
    name: asset.fileName ?? asset.uri.split('/').pop() ?? kind,
    type: asset.mimeType ?? (kind === 'video' ? 'video/mp4' : 'image/jpeg'),
    width: asset.width,
    height: asset.height,
    size: asset.fileSize,
    duration: asset.duration ? asset.duration / 1000 : undefined,
  };
}

/** How long the picker of an iPhone slides away after it has answered, ms. */
const slide = 600;

let isPicking = false;

/**
 * A sheet that closed under a picker would stay, unseen, over the app: iOS closes the picker in its place. Touched twice, a
 * button would open a second one there, which outlasts the first.
 */
async function pick(open: () => Promise<ImagePicker.ImagePickerResult>) {
  if (Platform.OS !== 'ios') return toMediaFile(await open());
  if (isPicking) return null;
  isPicking = true;
  try {
    const file = toMediaFile(await open());
    await wait(slide);
    return file;
  } finally {
    isPicking = false;
  }
}

export const media: Media = {
  async permission(source) {
    const { granted } = await (source === 'camera'
      ? ImagePicker.requestCameraPermissionsAsync()
      : ImagePicker.requestMediaLibraryPermissionsAsync());
    return granted;
  },
  take: (options) => pick(() => ImagePicker.launchCameraAsync(pickerOptions(options))),
  choose: (options) => pick(() => ImagePicker.launchImageLibraryAsync(pickerOptions(options))),
  async compressVideo(uri) {
    try {
      const smaller = await Video.compress(uri, {
        compressionMethod: 'manual',
        bitrate: 1_000_000,
        maxSize: 960,
        minimumFileSizeForCompress: 0,
      });
      // Android's encoder refuses some, such as a recorded screen, and leaves a file that shows nothing.
      await createVideoThumbnail(smaller);
      return smaller;
    } catch {
      return uri;
    }
  },
  still: async (uri) => (await createVideoThumbnail(uri)).path,
};

/**
 * A file as a value of a multipart form: phones send the file at `uri` in place of such a record. Rejects for one that
 * its server, or the phone, no longer has.
 */
export async function toFormPart({
  uri,
  name,
  type,
}: Pick<MediaFile, 'uri' | 'name' | 'type'>): Promise<Blob> {
  const part = /^https?:/.test(uri) ? { name, ...(await load(uri, type)) } : { uri, name, type };
  // A phone short of room empties the app's cache, and would tell of a photo from there as of a lost connection.
  if (uri.startsWith('file:')) {
    const { default: files } = await import('react-native-blob-util');
    const isThere = await files.fs.exists(decodeURI(uri).replace('file://', ''));
    if (!isThere) throw new Error('The file is gone');
  }
  return part as unknown as Blob;
}

/**
 * Gives where the phone now has a file of a server's. A form would load it as well, but nobody hears that it moves on, an
 * iPhone would send the error page that comes in its place, and on Android all other calls of the app wait meanwhile.
 */
async function load(url: string, type: string) {
  const { default: files } = await import('react-native-blob-util');
  const path = `${files.fs.dirs.CacheDir}/loaded-${Date.now()}`;
  const task = files.config({ path }).fetch('GET', url);
  const { movesOn, ends } = giveUpOnceStill(() => task.cancel());
  const reply = (await task.progress(() => movesOn()).finally(ends)).info();
  const headers = reply.headers as Record<string, string>;
  const received = headers['Content-Type'] ?? headers['content-type'] ?? '';
  // A gateway sends its log-in page, or nothing, with a good status.
  if (reply.status !== 200 || received.startsWith('text/') || !(await files.fs.stat(path)).size) {
    throw new Error('The file is gone');
  }
  // Without a whole type Android sends nothing; not every address has an ending that tells it.
  const wholeType = type.includes('/') ? type : received;
  // An iPhone tells the server by the ending what it is.
  const named = `${path}.${wholeType.split(/[/;]/)[1]}`;
  await files.fs.mv(path, named);
  return { uri: `file://${named}`, type: wholeType };
}
