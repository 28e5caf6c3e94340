import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { MediaSource } from '@/app/media/mediaAccess';
import { useMediaPicker } from '@/app/media/useMediaPicker';
import { useScreenTexts } from '@/i18n/useScreenTexts';
import { CloseButton } from '@/ui/CloseButton';
import { ImageViewerModal } from '@/ui/ImageViewerModal';
import { MediaSources } from '@/ui/MediaSourceSheet';
import { PhotoTile } from '@/ui/PhotoTile';
import { ThemedText } from '@/ui/ThemedText';
import { CertificateGuide } from './CertificateGuide';
import { photoAccessTexts, photoTexts } from './photoTexts';

interface Props {
  /** What the photo shows */
  label: string;
  picture?: string;
  onChange: (uri?: string) => void;
}

/** The photo of the certificate. How to frame it is shown before the camera or the library is offered. */
export function EvidencePhoto({ label, picture, onChange }: Props) {
  const texts = useScreenTexts(photoTexts);
  const pick = useMediaPicker((source) => photoAccessTexts(texts, source));
  // One dialog for both: on iOS a second one doesn't open while the first closes.
  const [step, setStep] = useState<'guide' | 'source'>();

  // However the guide is closed, it has been seen.
  const goOn = () => setStep(step === 'guide' ? 'source' : undefined);

  const pickFrom = async (source: MediaSource) => {
    const file = await pick(source, { kinds: ['image'], crop: [4, 3], quality: 0.8 });
    if (!file) return;
    onChange(file.uri);
    setStep(undefined);
  };
  return (
    <>
      <PhotoTile
        label={label}
        upload={texts.upload}
        picture={picture}
        onAdd={() => setStep('guide')}
        onRemove={() => onChange(undefined)}
        style={styles.photo}
      />
      <ImageViewerModal visible={step !== undefined} label={label} onClose={goOn}>
        {step === 'source' ? (
          <MediaSources
            sources={['camera', 'library']}
            texts={{ camera: texts.camera, library: texts.gallery, cancel: texts.cancel }}
            onChoose={(source) => void pickFrom(source)}
            onClose={() => setStep(undefined)}
          />
        ) : (
          <View style={styles.guide}>
            <View style={styles.close}>
              <CloseButton onPress={goOn} />
            </View>
            <ThemedText weight="bold" color="gray2" align="center">
              {texts.vaccineImage}
            </ThemedText>
            <CertificateGuide />
          </View>
        )}
      </ImageViewerModal>
    </>
  );
}

const styles = StyleSheet.create({
  photo: { width: 114, height: 76, marginTop: 4, marginBottom: 16 },
  guide: { gap: 16, padding: 20, borderRadius: 20, backgroundColor: '#f2f2f2' },
  close: { alignSelf: 'flex-end' },
});
