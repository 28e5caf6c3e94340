import { StyleSheet, View } from 'react-native';
import { IMLocalized } from '@/i18n/IMLocalized';
import { Divider } from './Divider';
import { GradientButton } from './GradientButton';
import { ImageViewerModal } from './ImageViewerModal';
import { Spinner } from './Spinner';

const sourceLabels = { camera: 'txt_camera', library: 'txt_gallery', video: 'txt_video' } as const;

type Source = keyof typeof sourceLabels;

interface Props<Offered extends Source> {
  visible: boolean;
  /** What is asked for, for screen readers */
  label: string;
  sources: readonly Offered[];
  onChoose: (source: Offered) => void;
  onClose: () => void;
  /** What was chosen is being prepared: the sheet stays, so that no answer goes off without it. */
  isBusy?: boolean;
}

/** Asks where a photo or video shall come from. */
export function MediaSourceSheet<Offered extends Source>({
  visible,
  label,
  sources,
  onChoose,
  onClose,
  isBusy = false,
}: Props<Offered>) {
  return (
    <ImageViewerModal visible={visible} onClose={isBusy ? () => {} : onClose} label={label}>
      {isBusy ? (
        <Spinner size="large" color="#83BCE2" />
      ) : (
        <View style={styles.card}>
          {sources.map((source) => (
            <View key={source}>
              <GradientButton size="l" onPress={() => onChoose(source)}>
                {IMLocalized(sourceLabels[source])}
              </GradientButton>
              <Divider />
            </View>
          ))}
          <GradientButton size="l" color="white" onPress={onClose}>
            {IMLocalized('txt_cancel')}
          </GradientButton>
        </View>
      )}
    </ImageViewerModal>
  );
}

const styles = StyleSheet.create({
  card: { padding: 24, borderRadius: 20, backgroundColor: '#fff' },
});
