import { useRef } from 'react';
import { IMLocalized } from '@/i18n/IMLocalized';
import { showAlert } from '@/platform/alert';
import { media, type MediaFile, type MediaOptions } from '@/platform/media';
import { whileCameraIsOpen } from './cameraEnd';
import {
  accessTexts,
  explainAccess,
  obtainAccess,
  offerSettings,
  type MediaAccessTexts,
  type MediaSource,
} from './mediaAccess';

export type MediaPurpose = 'medical_consultation' | 'profile_add' | 'for_pcr';

function textsFor(purpose: MediaPurpose, source: MediaSource): MediaAccessTexts {
  const reason = `txt_${source === 'camera' ? 'camera' : 'gallery'}_permission_${purpose}` as const;
  const isConsultation = purpose === 'medical_consultation';
  return accessTexts(source, reason, isConsultation ? 'txt_media_upload_permission' : undefined);
}

interface Options {
  /** Explains again only after the screen has been closed. */
  explainOnce?: boolean;
}

/**
 * The way to a photo or video of the user's: explains what the access is for, asks the system, remembers the
 * library's permission and offers the settings after a refusal. It gives null when nothing was taken or chosen.
 * A screen that has its own texts passes them in place of a purpose.
 */
export function useMediaPicker(
  texts: MediaPurpose | ((source: MediaSource) => MediaAccessTexts),
  { explainOnce = false }: Options = {},
) {
  const hasExplained = useRef(false);

  const open = async (source: MediaSource, options: MediaOptions) => {
    const wording = typeof texts === 'function' ? texts(source) : textsFor(texts, source);
    if (!(explainOnce && hasExplained.current)) {
      // Not every Android camera stops by itself, and a video that is too long is refused.
      const limit = options.maxDuration ? `\n\n${IMLocalized('txt_video_limit_title')}` : '';
      if (!(await explainAccess({ ...wording, reason: `${wording.reason ?? ''}${limit}` }))) return null;
      hasExplained.current = true;
    }
    // The camera is asked for each time, the library until it has been granted.
    if (!(await obtainAccess(source, source === 'library' ? 'galleryPermission' : undefined))) {
      offerSettings(wording);
      return null;
    }
    return source === 'camera' ? whileCameraIsOpen(() => media.take(options)) : media.choose(options);
  };

  return (source: MediaSource, options: MediaOptions): Promise<MediaFile | null> =>
    open(source, options).catch((error) => {
      console.warn('The photos cannot be opened:', error);
      // Such as a photo in the cloud while there is no network
      showAlert(IMLocalized('txt_screen_failed'));
      return null;
    });
}
