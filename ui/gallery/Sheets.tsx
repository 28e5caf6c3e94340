import { useRef, useState } from 'react';
import { View } from 'react-native';
import { BottomSheet } from '@/ui/BottomSheet';
import { GradientButton } from '@/ui/GradientButton';
import { ImagePreviewModal } from '@/ui/ImagePreviewModal';
import { PageIndicator } from '@/ui/PageIndicator';
import { Pager, type PagerHandle } from '@/ui/Pager';
import { ThemedText } from '@/ui/ThemedText';
import { Page } from './Page';
import { Sample } from './Sample';

const picture =
  'data:image/svg+xml,' +
  encodeURIComponent(
    '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 9 9"><path fill="#fc9" d="M0 0h9v9H0z"/><circle cx="4.5" cy="4.5" r="3" fill="#c63"/></svg>',
  );

export function Sheets() {
  const [isOpen, setOpen] = useState(false);
  const [isPreviewed, setPreviewed] = useState(false);
  const [page, setPage] = useState(0);
  const pager = useRef<PagerHandle>(null);
  const close = () => setOpen(false);
  return (
    <Page>
      <Sample name="BottomSheet">
        <GradientButton onPress={() => setOpen(true)}>添付ファイル</GradientButton>
        <BottomSheet isOpen={isOpen} label="添付ファイル" onClose={close}>
          <View style={{ flex: 1 }}>
            <ThemedText>検査結果.pdf</ThemedText>
          </View>
          <GradientButton size="l" color="white" onPress={close}>
            閉じる
          </GradientButton>
        </BottomSheet>
      </Sample>
      <Sample name="ImagePreviewModal">
        <GradientButton onPress={() => setPreviewed(true)}>保険証を見る</GradientButton>
        <ImagePreviewModal uri={isPreviewed ? picture : undefined} onClose={() => setPreviewed(false)} />
      </Sample>
      <Sample name="Pager, with its PageIndicator">
        <View style={{ height: 120, marginHorizontal: -16 }}>
          <Pager
            ref={pager}
            pages={['予約する', '受診する', '薬を受け取る'].map((text) => (
              <ThemedText key={text} align="center">
                {text}
              </ThemedText>
            ))}
            onPage={setPage}
          />
          <PageIndicator pages={3} currentPage={page + 1} />
          <GradientButton size="s" onPress={() => pager.current?.next()}>
            次へ
          </GradientButton>
        </View>
      </Sample>
    </Page>
  );
}
