import { StyleSheet, View } from 'react-native';
import { changed } from '@/api/client/changes';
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
  const tryAgain = () => {
    // Of a session that has ended a page knows the server's words alone; the home leads to the log-in.
    void changed('session');
    reload?.();
  };
  return (
    <View style={styles.box}>
      {failure ? (
        <>
          <ThemedText color="gray2" align="center" accessibilityRole="alert">
            {failure}
          </ThemedText>
          <GradientButton size="l" color="white" onPress={tryAgain}>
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
  box: { alignItems: 'center', justifyContent: 'center', gap: 16, padding: 16, paddingVertical: 48 },
});
