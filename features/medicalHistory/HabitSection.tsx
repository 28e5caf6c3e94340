import { Fragment } from 'react';
import { StyleSheet } from 'react-native';
import { openRoute } from '@/app/navigation';
import { IMLocalized, type TextKey } from '@/i18n/IMLocalized';
import { Divider } from '@/ui/Divider';
import { ThemedText } from '@/ui/ThemedText';
import { isGiven, stored } from './records';
import { AddButton, NotRegistered, RecordRow, Section } from './Section';
import { useHistory } from './useHistory';

/** Drinking, as often as there are drinks, and smoking. */
export function HabitSection({ patientId }: { patientId: number }) {
  const { drinking, smoking } = useHistory();

  return (
    <Section title="txt_drink_smoking">
      <SubHeading title="txt_drinking" />
      {drinking.map(({ id, drinking_frequency, alcohol_type, quantity }) => (
        <Fragment key={id}>
          <Divider />
          <RecordRow
            lines={[
              IMLocalized('txt_frequency') + (drinking_frequency || '未設定'),
              IMLocalized('txt_alcohol_type') + (alcohol_type ?? ''),
              IMLocalized('txt_alcohol_amount') + (quantity ?? ''),
            ]}
            onEdit={() =>
              openRoute('Member/AddDrinkingSelectScreen', {
                patientId,
                id,
                isEdit: true,
                frequency: stored(drinking_frequency),
                alcohol_type: stored(alcohol_type),
                quantity: stored(quantity),
              })
            }
          />
        </Fragment>
      ))}
      {!drinking.length && <NotRegistered />}
      <AddButton onPress={() => openRoute('Member/AddDrinkingSelectScreen', { patientId, isEdit: false })}>
        {IMLocalized('txt_add_drinking')}
      </AddButton>

      <SubHeading title="txt_smoking" />
      {smoking && isGiven(smoking.number_to_smoke_in_day) ? (
        <RecordRow
          lines={[
            IMLocalized('txt_smoke_frequency') + (smoking.smoking_frequency ?? ''),
            IMLocalized('txt_smoke_history') + (smoking.smoking_history ?? ''),
            IMLocalized('txt_smoke_per_day') + smoking.number_to_smoke_in_day,
          ]}
          onEdit={() =>
            openRoute('Member/AddSmokeSelectScreen', {
              patientId,
              isEdit: true,
              cigarette: stored(smoking.smoking_frequency),
              smoking_history: stored(smoking.smoking_history),
              number_to_smoke_in_day: stored(smoking.number_to_smoke_in_day),
            })
          }
        />
      ) : (
        <>
          <NotRegistered />
          <AddButton onPress={() => openRoute('Member/AddSmokeSelectScreen', { patientId, isEdit: false })}>
            {IMLocalized('txt_add_smoking')}
          </AddButton>
        </>
      )}
    </Section>
  );
}

const SubHeading = ({ title }: { title: TextKey }) => (
  <ThemedText weight="bold" color="gray3" accessibilityRole="header" style={styles.subHeading}>
    {IMLocalized(title)}
  </ThemedText>
);

const styles = StyleSheet.create({ subHeading: { marginTop: 16, marginBottom: 8 } });
