import { StyleSheet, View } from 'react-native';
import Svg, { Circle, Path } from 'react-native-svg';
import { IMLocalized } from '@/i18n/IMLocalized';
import { GradientButton } from '@/ui/GradientButton';
import { IconGradient } from '@/ui/icons/IconGradient';
import { ThemedText } from '@/ui/ThemedText';
import { init } from './init';
import { useRestart } from './useRestart';

export function NetworkErrorScreen() {
  init();
  const { restarting, restart } = useRestart();
  return (
    <View style={styles.page}>
      <NetworkErrorIcon />
      <ThemedText color="primary" size="l1" align="center" style={styles.title} accessibilityRole="header">
        {IMLocalized('txt_networkerror_title')}
      </ThemedText>
      <ThemedText align="center">{IMLocalized('txt_networkerror_description')}</ThemedText>
      <View style={styles.bottom}>
        <GradientButton size="l" isLoading={restarting} onPress={restart}>
          {IMLocalized('txt_refersh_button')}
        </GradientButton>
      </View>
    </View>
  );
}

function NetworkErrorIcon() {
  return (
    <Svg width={54} height={54} viewBox="0 0 54 54">
      <IconGradient id="networkError" x1={18.235} y1={11.026} x2={49.764} y2={39.917} />
      <Circle cx="27" cy="27" r="20.25" fill="none" stroke="url(#networkError)" strokeWidth="4.5" />
      <Path
        d="M27 16.875a2.25 2.25 0 0 1 2.25 2.25v6.75a2.25 2.25 0 0 1-4.5 0v-6.75a2.25 2.25 0 0 1 2.25-2.25z"
        fill="url(#networkError)"
      />
      <Circle cx="27" cy="34.313" r="2.813" fill="url(#networkError)" />
    </Svg>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: '#f2f2f2' },
  title: { marginTop: 30, marginBottom: 16 },
  bottom: { position: 'absolute', left: 0, right: 0, bottom: 64, paddingHorizontal: 16 },
});
