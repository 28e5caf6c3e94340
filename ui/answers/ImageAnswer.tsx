import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { NO_ANSWER } from '@/app/consultation/questions';
import type { MediaSource } from '@/app/media/mediaAccess';
import { useMediaPicker } from '@/app/media/useMediaPicker';
import { useScreenTexts } from '@/i18n/useScreenTexts';
import { FadeInImage } from '@/ui/FadeInImage';
import { CloseIcon } from '@/ui/icons/CloseIcon';
import { MediaSourceSheet } from '@/ui/MediaSourceSheet';
import { primaryTheme } from '@/ui/theme';
import { Touchable } from '@/ui/Touchable';
import { UploadTile } from '@/ui/UploadTile';
import { AnswerCard } from './AnswerCard';
import { AnsweredComment } from './AnsweredComment';
import { FreeCommentInput } from './FreeCommentInput';
import { mediaTexts } from './texts';
import { useChatAnswer, type ChatAnswerProps } from './useChatAnswer';

/** One photo with a comment. */
export function ImageAnswer(chat: ChatAnswerProps) {
  const texts = useScreenTexts(mediaTexts);
  const pick = useMediaPicker('medical_consultation');
  const { images, freeText: comment, change, card } = useChatAnswer(chat);
  const [isChoosing, setChoosing] = useState(false);
  const photo = images[0] && (
    <FadeInImage source={{ uri: images[0].uri }} accessibilityLabel={texts.photo} style={styles.frame} />
  );

  const pickImage = async (source: MediaSource) => {
    const file = await pick(source, { kinds: ['image'], crop: [4, 3] });
    if (!file) return;
    change({ images: [{ uri: file.uri, type: file.kind }] });
    setChoosing(false);
  };
  return (
    <AnswerCard
      {...card}
      canAnswer={images.length > 0}
      pencil="below"
      summary={
        <>
          {photo}
          <AnsweredComment hasRule={images.length > 0}>
            {comment === NO_ANSWER ? '' : comment}
          </AnsweredComment>
        </>
      }
    >
      {photo ? (
        <View style={styles.place}>
          {photo}
          <Touchable
            accessibilityLabel={texts.remove}
            onPress={() => change({ images: [] })}
            style={styles.remove}
          >
            <CloseIcon color="gradient" size={20} />
          </Touchable>
        </View>
      ) : (
        <UploadTile onPress={() => setChoosing(true)} style={styles.frame} />
      )}
      <FreeCommentInput
        disableLabel
        placeholder="その他コメントはこちら"
        defaultValue={comment}
        onChangeText={(text) => change({ freeText: text })}
        style={styles.comment}
      />
      <MediaSourceSheet
        visible={isChoosing}
        label={texts.photo}
        sources={['camera', 'library']}
        onChoose={pickImage}
        onClose={() => setChoosing(false)}
      />
    </AnswerCard>
  );
}

/** As wide as a tablet, it would be higher than one that lies sideways. */
const place = { width: '100%', maxWidth: 480, alignSelf: 'center' } as const;

const styles = StyleSheet.create({
  place,
  frame: { ...place, aspectRatio: 1.5, borderRadius: primaryTheme.cornerRadius.s },
  remove: {
    position: 'absolute',
    top: 4,
    end: 4,
    padding: 12,
    borderRadius: 22,
    backgroundColor: 'rgba(255, 255, 255, 0.85)',
  },
  comment: { marginTop: 16 },
});
