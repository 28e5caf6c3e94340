import dayjs from 'dayjs';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { formatISODate, getYMDateTime } from '@/app/helpers/dates';
import { goBack, openRoute, type ScreenProps } from '@/app/navigation';
import { useSchoolDept } from '@/app/stores/schoolDept';
import { useIsChanged } from '@/app/useUnsavedQuestion';
import { IMLocalized } from '@/i18n/IMLocalized';
import { showAlert } from '@/platform/alert';
import { ChoiceItem } from '@/ui/ChoiceItem';
import { Divider } from '@/ui/Divider';
import { GradientButton } from '@/ui/GradientButton';
import { SelectorField } from '@/ui/SelectorField';
import { primaryTheme } from '@/ui/theme';
import { ThemedText } from '@/ui/ThemedText';
import { HistoryPage } from './HistoryPage';
import { newId, withRecord } from './records';
import { useHistory } from './useHistory';

const situations = ['治った', '治っていない', '治療中'];

/** An illness that the member has had: its name, when it was, and how it stands. */
export function AddDiseaseSelectScreen({ route: { params } }: ScreenProps<'Member/AddDiseaseSelectScreen'>) {
  const { patientId, isEdit, item, date } = params;
  const { illnesses, setIllnesses } = useHistory();
  const birthday = useSchoolDept().state.tempPatient?.date_of_birth;
  const [situation, setSituation] = useState(situations.find((one) => one === item?.current_situation));
  const name = item?.dis_name ?? params.name;
  // Old records may lack the year, or the month alone.
  const month = date ?? (item?.year ? formatISODate(getYMDateTime(item.year, item.month ?? 0)) : undefined);
  const isChanged = useIsChanged([situation, month]);

  const save = () => {
    if (!name || !month || !situation) {
      return showAlert(IMLocalized('txt_app_name'), IMLocalized('error_require_field'));
    }
    const record = {
      id: item?.id || newId(illnesses),
      dis_name: name,
      year: dayjs(month).year(),
      month: dayjs(month).month(),
      current_situation: situation,
    };
    setIllnesses(withRecord(illnesses, record));
    openRoute('Member/ProfileMedicalHistory');
  };

  const remove = () => {
    setIllnesses(illnesses.filter(({ id }) => id !== item?.id));
    goBack();
  };

  return (
    <HistoryPage
      title={IMLocalized(isEdit ? 'txt_header_edit_disease' : 'txt_header_add_disease')}
      isChanged={isChanged || (!item && name !== undefined)}
      onSave={save}
      deletion={
        isEdit && {
          label: IMLocalized('txt_delete_diease'),
          question: `病歴を削除してもよろしいですか ${name ?? ''}`,
          run: remove,
        }
      }
    >
      {isEdit ? (
        <Heading>{`病名：${name ?? ''}`}</Heading>
      ) : (
        <>
          <Heading>病名</Heading>
          {name && (
            <View style={styles.name}>
              <ThemedText color="gray2">{name}</ThemedText>
            </View>
          )}
          <GradientButton
            icon="Search"
            onPress={() => openRoute('Member/AddMedicalSelectScreen', { patientId })}
            style={styles.search}
          >
            病名を検索する
          </GradientButton>
        </>
      )}
      <Heading>罹患した時期</Heading>
      <SelectorField
        label="罹患した時期"
        isNoneLabel
        mode="dateYM"
        paramKey="date"
        value={month}
        minimumDate={birthday || '1900-01-01'}
      />
      <Heading>ステータス</Heading>
      <Divider />
      {situations.map((one) => (
        <View key={one}>
          <ChoiceItem single isChosen={one === situation} onPress={() => setSituation(one)}>
            {one}
          </ChoiceItem>
          <Divider />
        </View>
      ))}
    </HistoryPage>
  );
}

const Heading = ({ children }: { children: string }) => (
  <ThemedText weight="bold" color="gray2" accessibilityRole="header" style={styles.heading}>
    {children}
  </ThemedText>
);

const styles = StyleSheet.create({
  heading: { marginTop: 16, marginBottom: 8 },
  name: { padding: 16, borderRadius: 12, backgroundColor: primaryTheme.color.gray6 },
  search: { alignSelf: 'center', marginVertical: 16 },
});
