import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { openRoute } from '@/app/navigation';
import { useScreenTexts } from '@/i18n/useScreenTexts';
import { kv } from '@/platform/kv';
import { WebPage } from '@/platform/WebPage';
import { settings } from '@/settings';
import { ConsultationHeader } from '@/ui/ConsultationHeader';
import { GradientButton } from '@/ui/GradientButton';
import { Screen } from '@/ui/Screen';
import { ThemedText } from '@/ui/ThemedText';
import { useTopRoom } from '@/ui/topBar';
import { termsTexts } from './texts';

const storageKey = 'familyDoctorPermission';

/** How the answer to the terms is kept. */
export const permissionSelection = { agree: 'true', disagree: 'false' } as const;

/** The terms of the online family doctor, and the user's answer to them. */
export function FamilyDoctorTermsOfUse() {
  const { pageTitle, agreeBtn, disagreeBtn } = useScreenTexts(termsTexts);

  const answer = async (selection: keyof typeof permissionSelection) => {
    try {
      await kv.set(storageKey, permissionSelection[selection]);
    } catch (error) {
      return console.warn(String(error));
    }
    if (selection === 'agree') openRoute('FamilyDoctor/FamilyDoctorManagement');
    else openRoute('Tab/HomeTab');
  };
  return (
    <Screen
      background="gray6"
      header={
        <ConsultationHeader back statusBarColor="gray9" backgroundColor="gray9">
          <ThemedText weight="bold" color="blue" align="center" accessibilityRole="header">
            {pageTitle}
          </ThemedText>
        </ConsultationHeader>
      }
    >
      <Card>
        <WebPage title={pageTitle} source={{ uri: settings.sites.familyDoctorTerms }} style={styles.page} />
        <GradientButton size="l" onPress={() => answer('agree')}>
          {agreeBtn}
        </GradientButton>
        <ThemedText
          weight="bold"
          color="gray4"
          align="center"
          underline
          onPress={() => answer('disagree')}
          style={styles.disagree}
        >
          {disagreeBtn}
        </ThemedText>
      </Card>
    </Screen>
  );
}

function Card({ children }: { children: ReactNode }) {
  const { bottom } = useSafeAreaInsets();
  const marginTop = useTopRoom();
  return <View style={[styles.card, { marginTop, paddingBottom: bottom + 16 }]}>{children}</View>;
}

const styles = StyleSheet.create({
  card: {
    flex: 1,
    gap: 8,
    paddingHorizontal: 16,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: '#fff',
  },
  page: { flex: 1 },
  disagree: { padding: 10 },
});
