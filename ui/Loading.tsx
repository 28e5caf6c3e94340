import { StyleSheet, View } from 'react-native';
import { IMLocalized } from '@/i18n/IMLocalized';
import { GradientButton } from './GradientButton';
import { Spinner } from './Spinner';
import { ThemedText } from './ThemedText';

interface Props {
  hasFailed?: boolean;
  reload?: () => void;
  /** What to say after a failure that has nothing to do with the network */
  message?: string;
}

/** Stands where content is still to come; when that failed, with the way to try again. */
export function Loading({ hasFailed = false, reload, message = IMLocalized('txt_load_failed') }: Props) {
  return (
    <View style={styles.box}>
      {hasFailed ? (
        <>
          <ThemedText color="gray2" align="center" accessibilityRole="alert">
            {message}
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
