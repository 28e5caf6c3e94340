import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { goBack, type ScreenProps } from '@/app/navigation';
import { PdfView } from '@/platform/PdfView';
import { ConsultationHeader } from '@/ui/ConsultationHeader';
import { Screen } from '@/ui/Screen';
import { ThemedText } from '@/ui/ThemedText';
import { topBarRoom } from '@/ui/topBar';

export function CertificatePDF({ route: { params } }: ScreenProps<'PCRCheck/CertificatePDF'>) {
  const { top } = useSafeAreaInsets();
  const [hasFailed, setFailed] = useState(false);
  return (
    <Screen
      background="gray6"
      header={<ConsultationHeader close={goBack} statusBarColor="gray9" backgroundColor="gray9" />}
    >
      <View style={[styles.page, { paddingTop: top + topBarRoom }]}>
        {hasFailed ? (
          <ThemedText size="m3" weight="bold" color="blue" align="center" accessibilityRole="alert">
            404 not found
          </ThemedText>
        ) : (
          <PdfView uri={params.certPdfLink} onError={() => setFailed(true)} />
        )}
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, justifyContent: 'center' } });
