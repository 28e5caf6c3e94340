import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { openRoute } from '@/app/navigation';
import type { BackTarget } from '@/ui/BackButton';
import { Screen } from '@/ui/Screen';
import { ScrollContainer } from '@/ui/ScrollContainer';
import { TitleHeader } from '@/ui/TitleHeader';
import { PatientDropdown } from './PatientDropdown';

interface Props extends Pick<ComponentProps<typeof PatientDropdown>, 'modal' | 'patient'> {
  title: string;
  /** To the tab of the records when left out */
  back?: BackTarget;
  isShowFuri?: boolean;
  children: ReactNode;
}

const openRecordsTab = () => openRoute('Tab/MedicalRecordTab');

/** The records of one kind, under the choice of the member whose they are. */
export function MemberRecordsPage({ title, back = openRecordsTab, isShowFuri, children, ...member }: Props) {
  return (
    <Screen
      background="gray6"
      header={
        <TitleHeader back={back} isShowFuri={isShowFuri}>
          {title}
        </TitleHeader>
      }
    >
      <ScrollContainer>
        <View style={styles.body}>
          <PatientDropdown {...member} />
          {children}
        </View>
      </ScrollContainer>
    </Screen>
  );
}

const styles = StyleSheet.create({ body: { gap: 16, padding: 8 } });
