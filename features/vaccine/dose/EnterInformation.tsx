import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { japaneseClock } from '@/app/helpers/japanTime';
import { openRoute, type ScreenProps } from '@/app/navigation';
import { useAuth } from '@/app/stores/auth';
import { useSelectors } from '@/app/stores/selectors';
import { useClock } from '@/app/useReturn';
import { useIsChanged, useUnsavedQuestion } from '@/app/useUnsavedQuestion';
import { useScreenTexts } from '@/i18n/useScreenTexts';
import { FormErrorText } from '@/ui/FormErrorText';
import { GradientButton } from '@/ui/GradientButton';
import { GridCell } from '@/ui/GridCell';
import { Loading } from '@/ui/Loading';
import { Screen } from '@/ui/Screen';
import { ScrollContainer } from '@/ui/ScrollContainer';
import { SelectorField } from '@/ui/SelectorField';
import { primaryTheme } from '@/ui/theme';
import { ThemedText } from '@/ui/ThemedText';
import { TitleHeader } from '@/ui/TitleHeader';
import { Touchable } from '@/ui/Touchable';
import { useAnnounced } from '@/ui/useAnnounced';
import { doseTexts } from '../texts';
import { useNotebookMember } from '../useNotebook';
import { entryTexts } from './entryTexts';
import { EvidencePhoto } from './EvidencePhoto';
import { useDoseEntry } from './useDoseEntry';
import { useManufacturers } from './useManufacturers';

/** The record of one dose. What is chosen comes back from the pickers as parameters. */
export function EnterInformation({ route: { params } }: ScreenProps<'Vaccine/EnterInformation'>) {
  const texts = useScreenTexts(entryTexts);
  const member = useNotebookMember();
  const { name } = useScreenTexts(doseTexts);
  const { isVeltoUser } = useAuth().state;
  const followUps = useSelectors().state.remindNextVaccination;
  const { makers, ...loading } = useManufacturers();
  const present = useClock(japaneseClock);
  const { vaccine, vaccinationRecord: record, manufacturers, remindNextVaccination } = params;
  const dateTime = params.dateTime ?? present;
  const [picture, setPicture] = useState(record?.vaccination_evidence || undefined);
  const [showsErrors, setShowsErrors] = useState(false);
  const { isBusy, isUnknown, message, save, remove } = useDoseEntry(params, texts, picture);

  useAnnounced(message);
  const form = [manufacturers, params.dateTime, remindNextVaccination, picture];
  useUnsavedQuestion(useIsChanged(form, isUnknown), isBusy);

  const needsMaker = !isVeltoUser && !manufacturers.length;
  const submit = () => {
    setShowsErrors(true);
    if (needsMaker || !remindNextVaccination.length) return;
    void save(dateTime);
  };
  return (
    <Screen
      header={
        <TitleHeader back member={member}>
          {texts.title}
        </TitleHeader>
      }
      background="gray6"
      isBusy={isBusy}
    >
      <ScrollContainer>
        <View style={styles.card}>
          <ThemedText size="m3" weight="bold" color="gray2" align="center">
            {vaccine.vaccine_name_text}
          </ThemedText>
          <ThemedText size="m1" color="primary" align="center">
            {vaccine.vaccine_category_text}
          </ThemedText>
          <ThemedText weight="bold" color="gray2" align="center" style={styles.dose}>
            {name.replace('{dose}', String(params.vaccination_frequency))}
          </ThemedText>
          <GridCell>
            {!isVeltoUser &&
              (makers.length ? (
                <SelectorField
                  mode="single"
                  label={texts.manufacturer}
                  placeholder={texts.select}
                  items={makers}
                  value={manufacturers}
                  paramKey="manufacturers"
                />
              ) : (
                <Loading {...loading} />
              ))}
            {showsErrors && needsMaker && <FormErrorText>{texts.invalidManufacturer}</FormErrorText>}
            <SelectorField
              mode="datetime"
              label={texts.inoculationDateTime}
              placeholder={texts.select}
              value={dateTime}
              paramKey="dateTime"
              minimumDate={params.minimumDate ?? undefined}
              maximumDate={params.maximumDate ?? present}
            />
            <SelectorField
              mode="single"
              label={texts.nextVaccination}
              items={followUps}
              value={remindNextVaccination}
              paramKey="remindNextVaccination"
            />
            {showsErrors && !remindNextVaccination.length && (
              <FormErrorText>{texts.invalidNexVaccine}</FormErrorText>
            )}
            <View style={styles.evidence}>
              <ThemedText size="m1" weight="bold" color="gray2" style={styles.evidenceTitle}>
                {texts.vaccinationEvidence}
              </ThemedText>
              <Touchable
                accessibilityLabel={texts.terms}
                hitSlop={12}
                onPress={() => openRoute('DocumentModal', { pageType: 'vaccine' })}
                style={styles.question}
              >
                <ThemedText size="s3" weight="bold" color="white">
                  ?
                </ThemedText>
              </Touchable>
            </View>
            <EvidencePhoto label={texts.vaccinationEvidence} picture={picture} onChange={setPicture} />
          </GridCell>
          <ThemedText size="s3" color="gray3" style={styles.notice}>
            {texts.enterManufacturer}
          </ThemedText>
          {!!message && (
            <ThemedText size="m1" color="red" align="center" accessibilityRole="alert" style={styles.notice}>
              {message}
            </ThemedText>
          )}
          <GradientButton size="xl" isLoading={isBusy} onPress={submit}>
            {texts.saveManufacturer}
          </GradientButton>
          {record?.vaccination_date && (
            <Touchable
              disabled={isBusy}
              onPress={() => void remove(record.vaccination_record_id)}
              style={styles.delete}
            >
              <ThemedText size="m1" weight="bold" color="red" underline align="center">
                {texts.delete}
              </ThemedText>
            </Touchable>
          )}
        </View>
      </ScrollContainer>
    </Screen>
  );
}

const styles = StyleSheet.create({
  card: { margin: 8, padding: 16, borderRadius: primaryTheme.cornerRadius.l, backgroundColor: '#fff' },
  dose: { marginVertical: 12 },
  evidence: { flexDirection: 'row', alignItems: 'center', gap: 8, marginVertical: 8 },
  evidenceTitle: { flexShrink: 1 },
  question: {
    width: 20,
    height: 20,
    borderRadius: 10,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: primaryTheme.color.gray3,
  },
  notice: { marginBottom: 16 },
  delete: { minHeight: 44, justifyContent: 'center', marginTop: 12 },
});
