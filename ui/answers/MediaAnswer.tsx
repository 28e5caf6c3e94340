import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { useMediaPicker } from '@/app/media/useMediaPicker';
import type { AnswerImage } from '@/app/stores/consultation';
import { IMLocalized } from '@/i18n/IMLocalized';
import { useScreenTexts } from '@/i18n/useScreenTexts';
import { showAlert } from '@/platform/alert';
import { browser } from '@/platform/browser';
import { media, type MediaFile, type MediaOptions } from '@/platform/media';
import { VideoPlayer } from '@/platform/VideoPlayer';
import { ImageViewerModal } from '@/ui/ImageViewerModal';
import { MediaSourceSheet } from '@/ui/MediaSourceSheet';
import { ThemedText } from '@/ui/ThemedText';
import { UploadTile } from '@/ui/UploadTile';
import { AnswerCard } from './AnswerCard';
import { AnsweredComment } from './AnsweredComment';
import { FreeCommentInput } from './FreeCommentInput';
import { ImageVideoIcon } from './ImageVideoIcon';
import { MediaPreview, previewPlace, previewSize } from './MediaPreview';
import { mediaTexts } from './texts';
import { useChatAnswer, type ChatAnswerProps } from './useChatAnswer';

const MAX_ITEMS = 3;
/** Seconds. The camera stops a little before the 15 that the texts speak of; a chosen video may be a little longer. */
export const VIDEO_MAX_DURATION = 14;

const pickerOptions = {
  camera: { kinds: ['image'], crop: [4, 3] },
  library: { kinds: ['image', 'video'], crop: [4, 3] },
  video: { kinds: ['video'], crop: [4, 3], maxDuration: VIDEO_MAX_DURATION },
} satisfies Record<string, MediaOptions>;

/** A comment with up to three photos or videos. */
export function MediaAnswer(chat: ChatAnswerProps) {
  const texts = useScreenTexts(mediaTexts);
  const pick = useMediaPicker('medical_consultation');
  const { images, freeText: comment, change, card } = useChatAnswer(chat);
  const [isChoosing, setChoosing] = useState(false);
  const [isProcessing, setProcessing] = useState(false);
  const [opened, setOpened] = useState<AnswerImage>();

  const pickImage = async (source: keyof typeof pickerOptions) => {
    const file = await pick(source === 'library' ? 'library' : 'camera', pickerOptions[source]);
    if (!file) return;
    await handleResult(file);
    setChoosing(false);
  };

  const handleResult = async (file: MediaFile) => {
    setProcessing(true);
    try {
      const uri = file.kind === 'video' ? await prepareVideo(file) : file.uri;
      if (!uri) return;
      change((now) => ({ images: [...now.images, { uri, type: file.kind }].slice(0, MAX_ITEMS) }));
    } catch {
      showAlert(texts.unreadable, texts.tryAnother);
    } finally {
      setProcessing(false);
    }
  };

  // Other apps may not read this app's own files, so the system can't open these.
  const open = (item: AnswerImage) =>
    /^https?:/.test(item.uri) ? void browser.openSystem(item.uri) : setOpened(item);

  return (
    <AnswerCard
      {...card}
      canAnswer={comment !== ''}
      summary={
        <>
          <View style={styles.previews}>
            {images.map((item) => (
              <MediaPreview key={item.uri} item={item} onOpen={() => open(item)} />
            ))}
          </View>
          <ImageViewerModal
            visible={!!opened}
            onClose={() => setOpened(undefined)}
            label={opened && texts[opened.type === 'video' ? 'video' : 'photo']}
          >
            {opened?.type === 'video' && <VideoPlayer uri={opened.uri} />}
            {opened?.type === 'image' && (
              <Image source={{ uri: opened.uri }} resizeMode="contain" style={StyleSheet.absoluteFill} />
            )}
          </ImageViewerModal>
          <AnsweredComment hasRule={images.length > 0}>{comment}</AnsweredComment>
        </>
      }
    >
      <View style={styles.previews}>
        {images.map((item) => (
          <MediaPreview
            key={item.uri}
            item={item}
            onRemove={() => change({ images: images.filter((other) => other !== item) })}
          />
        ))}
        {images.length < MAX_ITEMS && (
          <View style={previewPlace}>
            <UploadTile accessibilityLabel={texts.add} onPress={() => setChoosing(true)} style={previewSize}>
              <ImageVideoIcon color="gray4" size={36} />
            </UploadTile>
          </View>
        )}
      </View>
      <ThemedText color="red" size="s3" style={styles.warning}>
        {IMLocalized('txt_video_limit_warning')}
      </ThemedText>
      <FreeCommentInput
        disableLabel
        placeholder="その他コメントはこちら"
        defaultValue={comment}
        onChangeText={(text) => change({ freeText: text })}
      />
      <MediaSourceSheet
        visible={isChoosing}
        label={texts.add}
        sources={['camera', 'library', 'video']}
        isBusy={isProcessing}
        onChoose={pickImage}
        onClose={() => setChoosing(false)}
      />
    </AnswerCard>
  );
}

/** Gives the video made smaller; nothing for one that is too long, of which it tells the user. */
async function prepareVideo({ uri, duration }: MediaFile): Promise<string | undefined> {
  if (duration === undefined) throw new Error('The length of the video is unknown');
  if (!(duration > VIDEO_MAX_DURATION + 2)) return media.compressVideo(uri);
  showAlert(IMLocalized('txt_video_limit_title'), IMLocalized('txt_video_limit_description'), [
    { text: IMLocalized('txt_video_limit_confirm') },
  ]);
}

const styles = StyleSheet.create({
  previews: { flexDirection: 'row' },
  warning: { marginVertical: 8 },
});
