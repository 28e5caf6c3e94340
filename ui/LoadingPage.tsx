import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { canGoBack } from '@/app/navigation';
import { FloatingHeader } from '@/ui/FloatingHeader';
import { Loading } from '@/ui/Loading';
import { primaryTheme } from '@/ui/theme';

interface Props extends ComponentProps<typeof Loading> {
  header?: ReactNode;
}

/** Stands in for a whole screen; once that has failed, there is a way back. */
export function LoadingPage({ header, ...loading }: Props) {
  const back = loading.failure && canGoBack() && <FloatingHeader back statusBarColor="transparent" />;
  return (
    <View style={[styles.page, loading.failure && styles.failed]}>
      {header ?? back}
      <Loading {...loading} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'center' },
  // A picker lies over the form that opened it, whose words would show through.
  failed: { backgroundColor: primaryTheme.color.white },
});
