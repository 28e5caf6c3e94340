import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { AppLogo } from '@/ui/AppLogo';
import { SafeArea } from './SafeArea';

export function InitStack() {
  return (
    <SafeArea>
      <SafeAreaView edges={{ top: 'additive', left: 'additive', right: 'additive' }} style={styles.page}>
        <AppLogo typo width={175} height={30} />
      </SafeAreaView>
    </SafeArea>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: '#fff' },
});
