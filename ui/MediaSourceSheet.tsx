import { StyleSheet, View } from 'react-native';
import { IMLocalized } from '@/i18n/IMLocalized';
import { Divider } from './Divider';
import { GradientButton } from './GradientButton';
import { ImageViewerModal } from './ImageViewerModal';
import { Spinner } from './Spinner';

const sourceLabels = { camera: 'txt_camera', library: 'txt_gallery', video: 'txt_video' } as const;

type Source = keyof typeof sourceLabels;

interface SourcesProps<Offered extends Source> {
  sources: readonly Offered[];
  /** In place of those of the key tables */
  texts?: Record<Offered | 'cancel', string>;
  onChoose: (source: Offered) => void;
  onClose: () => void;
}

interface Props<Offered extends Source> extends SourcesProps<Offered> {
  visible: boolean;
  /** What is asked for, for screen readers */
  label: string;
  /** What was chosen is being prepared: the sheet stays, so that no answer goes off without it. */
  isBusy?: boolean;
}

/** Asks where a photo or video shall come from. */
export function MediaSourceSheet<Offered extends Source>({
  visible,
  label,
  onClose,
  isBusy = false,
  ...sources
}: Props<Offered>) {
  return (
    <ImageViewerModal visible={visible} onClose={isBusy ? () => {} : onClose} label={label}>
      {isBusy ? <Spinner size="large" color="#83BCE2" /> : <MediaSources {...sources} onClose={onClose} />}
    </ImageViewerModal>
  );
}

/** The choice alone, for a dialog that shows something else before it. */
export const MediaSources = <Offered extends Source>({
  sources,
  texts,
  onChoose,
  onClose,
}: SourcesProps<Offered>) => (
  <View style={styles.card}>
    {sources.map((source) => (
      <View key={source}>
        <GradientButton size="l" onPress={() => onChoose(source)}>
          {texts?.[source] ?? IMLocalized(sourceLabels[source])}
        </GradientButton>
        <Divider />
      </View>
    ))}
    <GradientButton size="l" color="white" onPress={onClose}>
      {texts?.cancel ?? IMLocalized('txt_cancel')}
    </GradientButton>
  </View>
);

const styles = StyleSheet.create({
  card: { padding: 24, borderRadius: 20, backgroundColor: '#fff' },
});
