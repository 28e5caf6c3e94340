import { useEffect, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { load } from '@/app/load';
import type { AnswerImage } from '@/app/stores/consultation';
import { useScreenTexts } from '@/i18n/useScreenTexts';
import { media } from '@/platform/media';
import { primaryTheme } from '@/ui/theme';
import { Touchable } from '@/ui/Touchable';
import { PlayCircleIcon } from './PlayCircleIcon';
import { RemoveCircleIcon } from './RemoveCircleIcon';
import { mediaTexts } from './texts';

interface Props {
  item: AnswerImage;
  onOpen?: () => void;
  onRemove?: () => void;
}

/** A photo, or a still picture of a video, in small. */
export function MediaPreview({ item: { uri, type }, onOpen, onRemove }: Props) {
  const texts = useScreenTexts(mediaTexts);
  const isVideo = type === 'video';
  const [still, setStill] = useState<string>();
  useEffect(() => {
    if (!isVideo) return;
    return load(async (whileWanted) => setStill(await whileWanted(media.still(uri))));
  }, [isVideo, uri]);

  const picture = isVideo ? still : uri;
  return (
    <View style={styles.place}>
      <Touchable
        accessibilityRole={onOpen ? 'button' : 'image'}
        accessibilityLabel={isVideo ? texts.video : texts.photo}
        disabled={!onOpen}
        onPress={onOpen}
        style={styles.preview}
      >
        {!!picture && (
          <Image source={{ uri: picture }} resizeMethod="resize" style={StyleSheet.absoluteFill} />
        )}
        {isVideo && (
          <View>
            <PlayCircleIcon />
          </View>
        )}
      </Touchable>
      {onRemove && (
        <Touchable accessibilityLabel={texts.remove} onPress={onRemove} style={styles.remove}>
          <RemoveCircleIcon color="white" size={24} />
        </Touchable>
      )}
    </View>
  );
}

/** A third of the row, and the picture in it. */
export const previewPlace = { width: '33.33%', alignItems: 'center', paddingHorizontal: 3 } as const;
export const previewSize = {
  width: '100%',
  maxWidth: 100,
  height: 80,
  borderRadius: primaryTheme.cornerRadius.s,
} as const;

const styles = StyleSheet.create({
  place: previewPlace,
  preview: {
    ...previewSize,
    alignItems: 'center',
    paddingTop: 18,
    overflow: 'hidden',
    backgroundColor: '#828282',
  },
  // The icon alone is too small for a thumb.
  remove: { position: 'absolute', top: -18, end: -11, padding: 10 },
});
