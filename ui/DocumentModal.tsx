import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { goBack, type ScreenProps } from '@/app/navigation';
import { useDocument, type DocumentPageType } from '@/app/resources/documents';
import { useScreenTexts, type ScreenTexts } from '@/i18n/useScreenTexts';
import { WebPage } from '@/platform/WebPage';
import { dialogKeys } from '@/ui/dialogKeys';
import { GradientButton } from '@/ui/GradientButton';
import { SpokenTitle } from '@/ui/SpokenTitle';
import { primaryTheme } from '@/ui/theme';

declare module '@/app/routes' {
  interface Routes {
    DocumentModal: { pageType: DocumentPageType };
  }
}

const closeTexts: ScreenTexts<string> = {
  ja: '閉じる',
  en: 'Close',
  vi: 'Đóng',
  hi: 'बंद करें',
  pt: 'Fechar',
  zh: '关闭',
  ar: 'إغلاق',
};

/** Terms and other documents of the service. */
export function DocumentModal({ route }: ScreenProps<'DocumentModal'>) {
  const html = useDocument(route.params.pageType);
  const close = useScreenTexts(closeTexts, 'en');
  const [, title] = /<h1[^>]*>([^<]+)/.exec(html) ?? [];

  return (
    <SafeAreaView edges={['top', 'left', 'right']} style={styles.backdrop}>
      <View style={styles.card} {...dialogKeys}>
        {title && <SpokenTitle>{title}</SpokenTitle>}
        <WebPage source={{ html }} title={title} />
        <View style={styles.footer}>
          <GradientButton size="l" onPress={goBack}>
            {close}
          </GradientButton>
        </View>
      </View>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  backdrop: { flex: 1, backgroundColor: 'rgba(0, 0, 0, 0.5)' },
  card: {
    flex: 1,
    marginVertical: 80,
    marginHorizontal: 20,
    borderRadius: primaryTheme.cornerRadius.m,
    overflow: 'hidden',
    backgroundColor: '#fff',
  },
  footer: { padding: 16 },
});
