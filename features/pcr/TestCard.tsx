import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { TestRecord } from '@/api/rails/checkPCR';
import { openRoute } from '@/app/navigation';
import { IMLocalized } from '@/i18n/IMLocalized';
import { NoteIcon } from '@/ui/icons/NoteIcon';
import { primaryTheme } from '@/ui/theme';
import { ThemedText } from '@/ui/ThemedText';
import { Touchable } from '@/ui/Touchable';

interface Props {
  testRecord: TestRecord;
  /** Above the test's name */
  head: ReactNode;
  children: ReactNode;
}

/** One test of the list, with the way to what was agreed to at its booking. */
export function TestCard({ testRecord, head, children }: Props) {
  return (
    <View style={styles.card}>
      {head}
      <View style={styles.title}>
        <ThemedText size="m3" weight="bold" color="blueDark" style={styles.name}>
          {testRecord.test_type}
        </ThemedText>
        <Touchable
          hitSlop={{ top: 10, bottom: 10 }}
          onPress={() => openRoute('PCRCheck/ConsentForm', { testRecord })}
          style={styles.consent}
        >
          <NoteIcon size={24} color="darkblue" viewBox="0 0 14 18" />
          <ThemedText size="m1" weight="bold" color="darkblue">
            {IMLocalized('txt_consent_form')}
          </ThemedText>
        </Touchable>
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: 12,
    padding: 16,
    borderRadius: primaryTheme.cornerRadius.m,
    backgroundColor: '#fff',
    boxShadow: '0 2px 10px rgba(0, 0, 0, 0.12)',
  },
  title: { flexDirection: 'row', alignItems: 'flex-start', gap: 8 },
  name: { flex: 1 },
  consent: { flexDirection: 'row', alignItems: 'center' },
});
