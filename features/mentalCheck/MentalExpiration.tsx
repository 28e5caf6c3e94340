import { StyleSheet, View } from 'react-native';
import { changed } from '@/api/client/changes';
import { goBack, type ScreenProps } from '@/app/navigation';
import { useScreenTexts } from '@/i18n/useScreenTexts';
import { ConsultationHeader } from '@/ui/ConsultationHeader';
import { FuriText } from '@/ui/FuriText';
import { GridCell } from '@/ui/GridCell';
import { Screen } from '@/ui/Screen';
import { ScrollContainer } from '@/ui/ScrollContainer';
import { Guidance } from './Guidance';
import { PatientTitle } from './PatientTitle';
import { expiredTexts } from './texts';

/** Stands in for the questions of a request that has ended. */
export function MentalExpiration({ route }: ScreenProps<'Consultation/MentalExpiration'>) {
  const { title = '', isShowFuri = false } = route.params ?? {};
  const expired = useScreenTexts(expiredTexts, 'en');
  const returnToList = () => {
    // The list still offers it.
    void changed('check');
    goBack();
  };
  return (
    <Screen
      background="gray6"
      header={
        <ConsultationHeader back={returnToList} close statusBarColor="gray9" backgroundColor="gray9">
          <PatientTitle />
        </ConsultationHeader>
      }
    >
      <ScrollContainer>
        <GridCell>
          <FuriText text={title} weight="bold" showFuri={isShowFuri} />
          <View style={styles.notice}>
            <Guidance isShowFuri={isShowFuri}>{expired}</Guidance>
          </View>
        </GridCell>
      </ScrollContainer>
    </Screen>
  );
}

const styles = StyleSheet.create({ notice: { marginTop: 30 } });
