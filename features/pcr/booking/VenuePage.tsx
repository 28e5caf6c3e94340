import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { FieldLabel } from '@/ui/FieldLabel';
import { Screen } from '@/ui/Screen';
import { ScrollContainer } from '@/ui/ScrollContainer';
import { primaryTheme } from '@/ui/theme';
import { ThemedText } from '@/ui/ThemedText';
import { TestPatient } from '../TestPatient';
import { BuildingPicture } from './BuildingPicture';

interface Props {
  header: ReactNode;
  title: string;
  description: string;
  isBusy?: boolean;
  children: ReactNode;
}

/** A step of the booking that speaks of the venue. */
export function VenuePage({ header, title, description, isBusy, children }: Props) {
  return (
    <Screen header={header} isBusy={isBusy}>
      <ScrollContainer topHeader={32} bottomMargin={30}>
        <View style={styles.page}>
          <View style={styles.picture}>
            <BuildingPicture />
          </View>
          <TestPatient />
          <ThemedText size="l1" weight="bold" color="gray2" accessibilityRole="header">
            {title}
          </ThemedText>
          <ThemedText size="m1" color="gray2" style={styles.description}>
            {description}
          </ThemedText>
          {children}
        </View>
      </ScrollContainer>
    </Screen>
  );
}

/** What can't be changed here but is to be checked: it stands there to its end. */
export const VenueValue = ({ label, value }: { label?: string; value?: string }) => (
  <View style={styles.field}>
    <FieldLabel>{label}</FieldLabel>
    <ThemedText color="gray2" lineHeight={20} style={styles.value}>
      {/* An empty one keeps its height. */}
      {value || '　'}
    </ThemedText>
  </View>
);

const styles = StyleSheet.create({
  field: { marginBottom: 16 },
  value: {
    padding: 14,
    borderRadius: primaryTheme.cornerRadius.m,
    backgroundColor: primaryTheme.color.gray6,
  },
  page: { flexGrow: 1, paddingHorizontal: 16 },
  picture: { alignItems: 'center', marginBottom: 24 },
  description: { marginTop: 8, marginBottom: 24 },
});
