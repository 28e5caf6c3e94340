import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { VaccineEntry } from '@/api/rails/vaccine';
import type { ScreenProps } from '@/app/navigation';
import { useAuth } from '@/app/stores/auth';
import { useScreenTexts } from '@/i18n/useScreenTexts';
import { BusyOverlay } from '@/ui/BusyOverlay';
import { DescriptionText } from '@/ui/DescriptionText';
import { GridCell } from '@/ui/GridCell';
import { Loading } from '@/ui/Loading';
import { Screen } from '@/ui/Screen';
import { ScrollContainer } from '@/ui/ScrollContainer';
import { TabButton } from '@/ui/TabButton';
import { TabButtonGroup } from '@/ui/TabButtonGroup';
import { primaryTheme } from '@/ui/theme';
import { ThemedText } from '@/ui/ThemedText';
import { TitleHeader } from '@/ui/TitleHeader';
import { useNotebook, useNotebookMember } from '../useNotebook';
import { VaccineProgress } from '../VaccineProgress';
import { DoseCard } from './DoseCard';
import { detailTexts } from './texts';

/** One vaccine of the notebook with its doses. */
export function VaccineDetail({ route }: ScreenProps<'Vaccine/VaccineDetail'>) {
  const { title, ...tabs } = useScreenTexts(detailTexts);
  const { notebook, shown, ...loading } = useNotebook();
  const vaccine = shown?.vaccines.find(({ vaccine_id }) => vaccine_id === route.params.vaccineId);
  const { isVeltoUser } = useAuth().state;
  const member = useNotebookMember();
  const [tab, setTab] = useState<'record' | 'description'>('record');

  return (
    <Screen
      header={
        <TitleHeader back member={member}>
          {title}
        </TitleHeader>
      }
      background="gray6"
    >
      <View style={styles.page}>
        <ScrollContainer>
          {!shown && <Loading {...loading} />}
          {vaccine && (
            <GridCell>
              <View style={styles.card}>
                <ThemedText size="m3" weight="bold" color="primary">
                  {vaccine.vaccine_name_text}
                </ThemedText>
                <VaccineProgress vaccine={vaccine} />
              </View>
              {isVeltoUser ? (
                <ThemedText weight="bold" color="gray2" align="center" accessibilityRole="header">
                  {tabs.recordForVelto}
                </ThemedText>
              ) : (
                <TabButtonGroup color="gray9">
                  <TabButton color="gray9" isActive={tab === 'record'} onPress={() => setTab('record')}>
                    {tabs.tabRecord}
                  </TabButton>
                  <TabButton
                    color="gray9"
                    isActive={tab === 'description'}
                    onPress={() => setTab('description')}
                  >
                    {tabs.tabDescription}
                  </TabButton>
                </TabButtonGroup>
              )}
              <View style={styles.body}>
                {tab === 'description' && !isVeltoUser ? (
                  <View style={styles.card}>
                    <DescriptionText>{vaccine.vaccine_description}</DescriptionText>
                  </View>
                ) : (
                  <Doses vaccine={vaccine} />
                )}
              </View>
            </GridCell>
          )}
        </ScrollContainer>
        {shown && !notebook && <BusyOverlay />}
      </View>
    </Screen>
  );
}

/** The last one first. */
const Doses = ({ vaccine }: { vaccine: VaccineEntry }) =>
  Array.from({ length: vaccine.number_of_vaccination }, (_, index) => {
    const dose = vaccine.number_of_vaccination - index;
    const record = vaccine.vaccination_records.find((one) => one.vaccination_frequency === dose);
    return <DoseCard key={dose} vaccine={vaccine} dose={dose} record={record} />;
  });

const styles = StyleSheet.create({
  page: { flex: 1 },
  card: {
    marginBottom: 16,
    padding: 16,
    borderRadius: primaryTheme.cornerRadius.m,
    backgroundColor: '#fff',
    boxShadow: '0 3px 3px rgba(0, 0, 0, 0.1)',
  },
  body: { marginTop: 16 },
});
