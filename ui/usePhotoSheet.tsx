import { useState } from 'react';
import type { MediaSource } from '@/app/media/mediaAccess';
import { useMediaPicker, type MediaPurpose } from '@/app/media/useMediaPicker';
import { useScreenTexts } from '@/i18n/useScreenTexts';
import type { MediaOptions } from '@/platform/media';
import { mediaTexts } from './answers/texts';
import { MediaSourceSheet } from './MediaSourceSheet';

const purposes = {
  profile_add: { explainOnce: true, options: { crop: 'free' } },
  for_pcr: { explainOnce: false, options: { crop: [4, 3], quality: 0.8 } },
} satisfies { [Purpose in MediaPurpose]?: { explainOnce: boolean; options: Omit<MediaOptions, 'kinds'> } };

/**
 * One chooser for all the photo places of a member: `choosePhoto` names the place, and `onChosen` gets the address of the
 * file on the device for it. The host draws `photoSheet`.
 */
export function usePhotoSheet<Place>(
  onChosen: (place: Place, uri: string) => void,
  purpose: keyof typeof purposes = 'profile_add',
) {
  const { explainOnce, options } = purposes[purpose];
  const { photo } = useScreenTexts(mediaTexts);
  const pick = useMediaPicker(purpose, { explainOnce });
  const [place, setPlace] = useState<Place>();

  const pickFrom = async (source: MediaSource) => {
    const file = await pick(source, { kinds: ['image'], ...options });
    if (!file || place === undefined) return;
    onChosen(place, file.uri);
    setPlace(undefined);
  };
  const photoSheet = (
    <MediaSourceSheet
      visible={place !== undefined}
      label={photo}
      sources={['camera', 'library']}
      onChoose={(source) => void pickFrom(source)}
      onClose={() => setPlace(undefined)}
    />
  );
  return { choosePhoto: (wanted: Place) => setPlace(() => wanted), photoSheet };
}
