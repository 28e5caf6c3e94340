import { useState } from 'react';
import type { MediaSource } from '@/app/media/mediaAccess';
import { useMediaPicker } from '@/app/media/useMediaPicker';
import { useScreenTexts } from '@/i18n/useScreenTexts';
import { mediaTexts } from './answers/texts';
import { MediaSourceSheet } from './MediaSourceSheet';

/**
 * One chooser for all the photo places of a member: `choosePhoto` names the place, and `onChosen` gets the address of the
 * file on the device for it. The host draws `photoSheet`.
 */
export function usePhotoSheet<Place>(onChosen: (place: Place, uri: string) => void) {
  const { photo } = useScreenTexts(mediaTexts);
  const pick = useMediaPicker('profile_add', { explainOnce: true });
  const [place, setPlace] = useState<Place>();

  const pickFrom = async (source: MediaSource) => {
    const file = await pick(source, { kinds: ['image'], crop: 'free' });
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
