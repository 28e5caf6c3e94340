import { ScrollView, StyleSheet, View } from 'react-native';
import { goBack, type ScreenProps } from '@/app/navigation';
import { openPage } from '@/app/openPage';
import { IMLocalized } from '@/i18n/IMLocalized';
import { settings } from '@/settings';
import { dialogKeys } from '@/ui/dialogKeys';
import { GradientButton } from '@/ui/GradientButton';
import { LinkedText, webAddress } from '@/ui/LinkedText';
import { primaryTheme } from '@/ui/theme';
import { ThemedText } from '@/ui/ThemedText';

/** The address in the text stands for the page that the figures come from. */
const sourceLink = {
  pattern: webAddress,
  style: { color: '#2980b9', fontFamily: primaryTheme.fontWeight.bold },
  onPress: () => void openPage(settings.forecastSourcePageUrl),
};

/** How the figures of the forecast come about. */
export function HealthForCaastDetailsModal({ route }: ScreenProps<'HealthForCaastDetailsModal'>) {
  const items = route.params?.params ?? [];
  return (
    <View style={styles.veil}>
      <View style={styles.panel} {...dialogKeys}>
        <ThemedText weight="bold" align="center" accessibilityRole="header">
          データの収集方法について
        </ThemedText>
        <ScrollView style={styles.items} contentContainerStyle={styles.list}>
          {items.map(({ id, title, contents, content_type }) => (
            <View key={id}>
              <ThemedText color="gray2" letterSpacing={2} weight="bold">
                {title}
              </ThemedText>
              <LinkedText
                color="gray2"
                letterSpacing={2}
                parts={Number(id) === 1 && Number(content_type) === 1 ? [sourceLink] : []}
              >
                {contents}
              </LinkedText>
            </View>
          ))}
        </ScrollView>
        <GradientButton size="l" onPress={goBack}>
          {IMLocalized('txt_close')}
        </GradientButton>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  veil: { flex: 1, justifyContent: 'center', padding: 16, backgroundColor: 'rgba(0, 0, 0, 0.5)' },
  panel: { maxHeight: '90%', gap: 16, padding: 16, borderRadius: 24, backgroundColor: '#fff' },
  items: { height: 500, flexShrink: 1 },
  list: { gap: 16 },
});
