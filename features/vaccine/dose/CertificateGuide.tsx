import { StyleSheet, View } from 'react-native';
import { useScreenTexts, type ScreenTexts } from '@/i18n/useScreenTexts';
import { primaryTheme } from '@/ui/theme';
import { ThemedText } from '@/ui/ThemedText';

const japanese = {
  title: '予防接種済証',
  doses: ['1回目', '2回目'],
  fields: ['接種年月日', 'メーカー・Lot', '接種会場'],
};
const english = {
  title: 'Certificate of Vaccination',
  doses: ['1st dose', '2nd dose'],
  fields: ['Date', 'Maker / Lot', 'Venue'],
};
// Certificates are printed in these two languages.
const certificate: ScreenTexts<typeof japanese> = {
  ja: japanese,
  en: english,
  vi: english,
  hi: english,
  pt: english,
  zh: english,
  ar: english,
};

/** A certificate, with the part that the photo must show in a red frame. */
export function CertificateGuide() {
  const { title, doses, fields } = useScreenTexts(certificate);
  return (
    <View style={styles.paper} aria-hidden>
      <ThemedText size="m1" weight="bold" color="gray2" align="center">
        {title}
      </ThemedText>
      <View style={styles.frame}>
        {doses.map((dose) => (
          <View key={dose} style={styles.dose}>
            <View style={styles.sticker}>
              <ThemedText size="s2" weight="bold" color="gray2">
                {dose}
              </ThemedText>
            </View>
            <View style={styles.fields}>
              {fields.map((field) => (
                <View key={field} style={styles.field}>
                  <ThemedText size="s2" color="gray3">
                    {field}
                  </ThemedText>
                </View>
              ))}
            </View>
          </View>
        ))}
      </View>
      <View style={styles.line} />
      <View style={[styles.line, styles.short]} />
    </View>
  );
}

const line = { borderBottomWidth: 1, borderColor: primaryTheme.color.gray5 };

const styles = StyleSheet.create({
  paper: { gap: 12, padding: 16, borderRadius: 4, backgroundColor: '#fff' },
  frame: { gap: 10, margin: -6, padding: 12, borderWidth: 3, borderColor: primaryTheme.color.red },
  dose: { flexDirection: 'row', gap: 10 },
  sticker: {
    width: 76,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: primaryTheme.color.gray4,
    backgroundColor: primaryTheme.color.gray6,
  },
  fields: { flex: 1, gap: 6 },
  field: line,
  line: { ...line, height: 8 },
  short: { width: '60%' },
});
