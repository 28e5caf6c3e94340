import { useState } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import type { AnswerOption, DiseaseQuestion } from '@/api/rails/diseases';
import { CloseButton } from '@/ui/CloseButton';
import { ImageViewerModal } from '@/ui/ImageViewerModal';
import { pictureUrl } from '@/ui/pictureUrl';
import { primaryTheme } from '@/ui/theme';
import { ThemedText } from '@/ui/ThemedText';
import { Touchable } from '@/ui/Touchable';
import { AnswerCard } from './AnswerCard';
import { OkButton } from './OkButton';
import { useChatAnswer, type ChatAnswerProps } from './useChatAnswer';

type BodyPicture = NonNullable<DiseaseQuestion['sub_question']>[number];

interface Props extends ChatAnswerProps {
  /** The pictures, each with its parts in the order of its grid. */
  choices: readonly BodyPicture[];
}

/** Parts marked on pictures of the body. */
export function BodyMarkAnswer({ choices, ...chat }: Props) {
  const { choices: chosen, change, card } = useChatAnswer(chat);
  const parts = chosen.flatMap(({ id }) =>
    choices.flatMap((picture) => picture.answers.filter((part) => part.id === id)),
  );
  const isChosen = ({ id, title }: AnswerOption) => title !== '' && parts.some((part) => part.id === id);
  const [opened, setOpened] = useState<BodyPicture>();
  const close = () => setOpened(undefined);

  const updateSelected = (part: AnswerOption) => {
    const rest = parts.filter(({ id }) => id !== part.id);
    change({ choices: rest.length < parts.length ? rest : [...parts, part] });
  };

  const tiles = (isMarked: (picture: BodyPicture) => boolean) => (
    <View style={styles.tiles}>
      {choices.map((picture) => (
        <Touchable
          key={picture.image}
          accessibilityLabel={[
            picture.title,
            picture.answers
              .filter(isChosen)
              .map(({ title }) => title)
              .join('、') || '部位を選択',
          ].join(' ')}
          disabled={card.look !== 'open'}
          onPress={() => setOpened(picture)}
          style={[styles.tile, !isMarked(picture) && styles.unmarked]}
        >
          <Image source={{ uri: pictureUrl(picture.image) }} resizeMode="contain" style={styles.small} />
          {isMarked(picture) ? (
            <View style={[styles.smallGrid, unmirrored]}>
              {picture.answers.map((part) => (
                <View key={part.id} style={[styles.smallCell, isChosen(part) && styles.smallChosen]}>
                  <ThemedText size="s1" align="center" color="gray2">
                    {part.title}
                  </ThemedText>
                </View>
              ))}
            </View>
          ) : (
            <ThemedText weight="bold" color="gray2" align="center" style={styles.prompt}>
              {`部位を選択\n（${picture.title}）`}
            </ThemedText>
          )}
        </Touchable>
      ))}
    </View>
  );
  return (
    <>
      <AnswerCard {...card} canAnswer={parts.length > 0} pencil="below" summary={tiles(() => true)}>
        {tiles((picture) => picture.answers.some(isChosen))}
      </AnswerCard>
      <ImageViewerModal visible={!!opened} onClose={close} label={opened?.title}>
        {opened && (
          <ScrollView style={styles.dialog} contentContainerStyle={styles.dialogContent}>
            <ThemedText weight="bold">部位を選択してください。</ThemedText>
            <ThemedText size="m1">※複数選択可能です。</ThemedText>
            <View style={[styles.large, unmirrored]}>
              <Image
                source={{ uri: pictureUrl(opened.image) }}
                resizeMode="contain"
                style={StyleSheet.absoluteFill}
              />
              {opened.answers.map((part) =>
                part.title ? (
                  <Touchable
                    key={part.id}
                    accessibilityRole="checkbox"
                    accessibilityLabel={part.title}
                    aria-checked={isChosen(part)}
                    onPress={() => updateSelected(part)}
                    style={[styles.cell, isChosen(part) && styles.chosen]}
                  >
                    <ThemedText weight="bold" align="center" color={isChosen(part) ? 'white' : 'gray2'}>
                      {part.title}
                    </ThemedText>
                  </Touchable>
                ) : (
                  <View key={part.id} style={styles.cell} />
                ),
              )}
            </View>
            {/* On phones a tap on the button while it is off would reach the frame, which closes. */}
            <View onStartShouldSetResponder={() => true} style={styles.ok}>
              <OkButton isActive={parts.length > 0} onPress={close} />
            </View>
          </ScrollView>
        )}
        <View style={styles.close}>
          <CloseButton onPress={close} />
        </View>
      </ImageViewerModal>
    </>
  );
}

const grid = {
  flexDirection: 'row',
  flexWrap: 'wrap',
  alignContent: 'center',
  justifyContent: 'center',
} as const;
/** The cells lie on a picture of the body, which isn't mirrored. */
const unmirrored = { direction: 'ltr' } as const;
const marked = 'rgba(47, 140, 174, 0.5)';
const dialogWidth = { alignSelf: 'center', width: 343, maxWidth: '100%' } as const;

const styles = StyleSheet.create({
  tiles: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: 16 },
  tile: {
    width: '45%',
    minHeight: 125,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: primaryTheme.cornerRadius.m,
  },
  unmarked: { borderWidth: 1, borderStyle: 'dashed', borderColor: primaryTheme.color.gray4 },
  small: { width: 115, height: 115, borderRadius: primaryTheme.cornerRadius.m, opacity: 0.4 },
  prompt: { position: 'absolute', left: 0, right: 0 },
  smallGrid: { ...grid, position: 'absolute', width: 98, gap: 2 },
  smallCell: { width: 30, height: 30, justifyContent: 'center', backgroundColor: '#fff' },
  smallChosen: { backgroundColor: marked },
  dialog: {
    ...dialogWidth,
    flexGrow: 0,
    borderRadius: 20,
    backgroundColor: '#fff',
  },
  dialogContent: { alignItems: 'center', minHeight: 478, paddingTop: 16 },
  // In the card's corner: the window may be wider.
  close: {
    ...dialogWidth,
    position: 'absolute',
    top: 12,
    alignItems: 'flex-end',
    paddingEnd: 12,
    pointerEvents: 'box-none',
  },
  large: { ...grid, width: '100%', maxWidth: 320, aspectRatio: 1, gap: 4 },
  cell: {
    width: '30%',
    aspectRatio: 1,
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: primaryTheme.color.primary,
    borderRadius: primaryTheme.cornerRadius.s,
    backgroundColor: 'rgba(255, 255, 255, 0.5)',
  },
  chosen: { borderWidth: 3, borderColor: '#fff', backgroundColor: marked },
  ok: { width: '70%', marginVertical: 30 },
});
