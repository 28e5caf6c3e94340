import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { openRoute, type ScreenProps } from '@/app/navigation';
import { useConsultation } from '@/app/stores/consultation';
import { IMLocalized } from '@/i18n/IMLocalized';
import { BottomButtonBar } from '@/ui/BottomButtonBar';
import { Screen } from '@/ui/Screen';
import { ScrollContainer } from '@/ui/ScrollContainer';
import { ThemedText } from '@/ui/ThemedText';
import { BodyPartMap } from './BodyPartMap';
import type { SubBodyPart } from './bodySections';
import { PatientHeader } from './PatientHeader';

const screenName = 'BodyPartSelect';

/** Asks which part of the chosen section the complaint is about. */
export function BodyPartSelect({ route: { params: section } }: ScreenProps<'Consultation/BodyPartSelect'>) {
  const { state, dispatch } = useConsultation();
  const [tapped, setTapped] = useState<SubBodyPart>();
  const parts = section?.sub_body_parts ?? [];

  const choose = (part: SubBodyPart) => {
    setTapped(part);
    dispatch({ type: 'UPDATE_BODY_PART_ID', id: part.id, screenName });
  };
  const goOn = () => {
    if (!tapped) return;
    dispatch({ type: 'UPDATE_BODY_PART_ID', id: tapped.id, screenName });
    dispatch({ type: 'UPDATE_ANSWER_INDEX', screenName });
    openRoute('Consultation/Question', {});
  };
  return (
    <Screen header={<PatientHeader />}>
      <ScrollContainer bottomButton="m">
        <View style={styles.content}>
          <ThemedText align="center" accessibilityRole="header">
            {IMLocalized('txt_select_body_part')}
          </ThemedText>
          {section && parts.length > 0 && (
            <BodyPartMap
              section={section}
              parts={parts}
              onPressPart={choose}
              defaultValue={parts.find(({ id }) => id === state.bodyPartId)}
            />
          )}
        </View>
      </ScrollContainer>
      <BottomButtonBar isActive={tapped} onPress={goOn}>
        {IMLocalized('txt_next')}
      </BottomButtonBar>
    </Screen>
  );
}

const styles = StyleSheet.create({
  content: { gap: 16 },
});
