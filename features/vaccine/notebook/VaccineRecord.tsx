import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { usePatients } from '@/app/stores/patients';
import { useVaccine } from '@/app/stores/vaccine';
import { useScreenTexts } from '@/i18n/useScreenTexts';
import { GridCell } from '@/ui/GridCell';
import { Loading } from '@/ui/Loading';
import { PatientDropdown } from '@/ui/members/PatientDropdown';
import { Screen } from '@/ui/Screen';
import { ScrollContainer } from '@/ui/ScrollContainer';
import { primaryTheme } from '@/ui/theme';
import { TitleHeader } from '@/ui/TitleHeader';
import { useNotebook, useNotebookMember } from '../useNotebook';
import { RegisteredVaccines } from './RegisteredVaccines';
import { ReservedDoses } from './ReservedDoses';
import { notebookTexts } from './texts';

/** The digital vaccine notebook of one member. */
export function VaccineRecord() {
  const { title, ...modal } = useScreenTexts(notebookTexts);
  const choose = useChosenMember();
  const member = useNotebookMember();
  const { notebook, shown, ...loading } = useNotebook();

  return (
    <Screen header={<TitleHeader back>{title}</TitleHeader>} background="gray6">
      <ScrollContainer>
        {!member ? (
          <Loading />
        ) : (
          <>
            <GridCell>
              <View style={styles.card}>
                <View style={styles.dropdown}>
                  <PatientDropdown
                    modal={{ title: modal.txtSelectUserTitle, description: modal.txtSelectUserDescription }}
                    patient={member}
                    onSelected={choose}
                  />
                </View>
                {notebook && <ReservedDoses notebook={notebook} />}
              </View>
            </GridCell>
            <GridCell>
              {shown ? <RegisteredVaccines vaccines={shown.vaccines} /> : <Loading {...loading} />}
            </GridCell>
          </>
        )}
      </ScrollContainer>
    </Screen>
  );
}

/** Sees to it that the notebook is that of a member of this account; gives the way to choose another one. */
function useChosenMember() {
  const { state, dispatch } = useVaccine();
  const { patients } = usePatients().state;
  const isFocused = useIsFocused();
  const { bodyVaccineRequest } = state;
  const memberId = (patients.find(({ id }) => id === bodyVaccineRequest.patient_id) ?? patients.at(0))?.id;

  const choose = (patient_id: number) =>
    dispatch({
      type: 'SAVE_BODY_VACCINE_REQUEST',
      bodyVaccineRequest: { ...bodyVaccineRequest, patient_id },
    });
  useEffect(() => {
    // A form that lies over it stays that of its member, also of one who was deleted meanwhile.
    if (!isFocused || !memberId || memberId === bodyVaccineRequest.patient_id) return;
    const request = { ...bodyVaccineRequest, patient_id: memberId };
    dispatch({ type: 'SAVE_BODY_VACCINE_REQUEST', bodyVaccineRequest: request });
  }, [isFocused, memberId, bodyVaccineRequest, dispatch]);
  return choose;
}

const styles = StyleSheet.create({
  card: { padding: 16, borderRadius: primaryTheme.cornerRadius.l, backgroundColor: '#fff' },
  dropdown: {
    alignSelf: 'center',
    borderRadius: 21,
    boxShadow: '0 0 4px rgba(0, 0, 0, 0.15)',
  },
});
