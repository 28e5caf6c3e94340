import { StyleSheet, View } from 'react-native';
import { IMLocalized } from '@/i18n/IMLocalized';
import { GradientButton } from './GradientButton';
import { Spinner } from './Spinner';
import { ThemedText } from './ThemedText';
import { useAnnounced } from './useAnnounced';

interface Props {
  /** Why it failed, for the user */
  failure?: string;
  reload?: () => void;
}

/** Stands where content is still to come; when that failed, with the way to try again. */
export function Loading({ failure, reload }: Props) {
  useAnnounced(failure);
  return (
    <View style={styles.box}>
      {failure ? (
        <>
          <ThemedText color="gray2" align="center" accessibilityRole="alert">
            {failure}
          </ThemedText>
          <GradientButton size="l" color="white" onPress={reload}>
            {IMLocalized('txt_refersh_button')}
          </GradientButton>
        </>
      ) : (
        <Spinner color="gray" />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center', gap: 16, paddingVertical: 48 },
});
