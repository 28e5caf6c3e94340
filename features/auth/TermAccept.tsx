import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { recordEvent } from '@/app/attributionEvents';
import { goBack, type ScreenProps } from '@/app/navigation';
import { useDocument } from '@/app/resources/documents';
import { useUnsavedQuestion } from '@/app/useUnsavedQuestion';
import { IMLocalized } from '@/i18n/IMLocalized';
import { WebPage } from '@/platform/WebPage';
import { dialogKeys } from '@/ui/dialogKeys';
import { GradientButton } from '@/ui/GradientButton';
import { SectionTitle } from '@/ui/SectionTitle';
import { useRegistration } from './store';
import { useCreateAccount } from './useCreateAccount';

/** The terms of use; accepting them creates the account. */
export function TermAccept({ route }: ScreenProps<'Auth/TermAccept'>) {
  const accessToken = route.params?.accessToken;
  const { domainType } = useRegistration().state;
  const isForVelto = accessToken && domainType === 'velto';
  const html = useDocument(isForVelto ? 'termsForVelto' : 'terms');
  const { isBusy, isSending, createAccount } = useCreateAccount(accessToken);
  // Whoever went back for another password would have an account with the first one.
  useUnsavedQuestion(isSending, isSending);

  useEffect(() => recordEvent('_PolicyScreenOpen'), []);

  return (
    <View style={styles.backdrop}>
      <View style={styles.card} {...dialogKeys}>
        <SectionTitle color="primary">{IMLocalized('txt_T&S')}</SectionTitle>
        <View style={styles.document}>
          <WebPage source={{ html }} title={IMLocalized('txt_T&S')} />
        </View>
        <GradientButton size="xl" isLoading={isBusy} onPress={createAccount}>
          {IMLocalized('txt_agree')}
        </GradientButton>
        <View style={styles.close}>
          <GradientButton size="m" color="gray9" onPress={goBack}>
            {IMLocalized('txt_close')}
          </GradientButton>
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  backdrop: {
    flex: 1,
    justifyContent: 'center',
    paddingVertical: 20,
    paddingHorizontal: 20,
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
  card: { maxHeight: '100%', padding: 16, borderRadius: 12, backgroundColor: '#fff' },
  // On a low screen the document gives way, not the buttons.
  document: { height: 400, flexShrink: 1, marginBottom: 16 },
  close: { alignItems: 'center', marginTop: 16 },
});
