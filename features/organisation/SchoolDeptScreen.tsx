import { Pressable, StyleSheet, View } from 'react-native';
import { openRoute } from '@/app/navigation';
import { useAuth } from '@/app/stores/auth';
import { useSchoolDept } from '@/app/stores/schoolDept';
import { IMLocalized } from '@/i18n/IMLocalized';
import { DescriptionText } from '@/ui/DescriptionText';
import { FieldLabel } from '@/ui/FieldLabel';
import { FloatingHeader } from '@/ui/FloatingHeader';
import { GradientButton } from '@/ui/GradientButton';
import { PlusIcon } from '@/ui/icons/PlusIcon';
import { Screen } from '@/ui/Screen';
import { ScrollContainer } from '@/ui/ScrollContainer';
import { SectionTitle } from '@/ui/SectionTitle';
import { TextInputField } from '@/ui/TextInputField';
import { primaryTheme } from '@/ui/theme';
import { ThemedText } from '@/ui/ThemedText';
import { Touchable } from '@/ui/Touchable';
import { useDigitsEntry } from '@/ui/useDigitsEntry';
import { ChipLayout } from './ChipLayout';
import { useSchoolAffiliation } from './useSchoolAffiliation';
import { useSchoolLoads } from './useSchoolLoads';

const addActivity = () => openRoute('Member/SelectActivityScreen');

/** The place of a member in a school: grade and class, activity groups and roll number. */
export function SchoolDeptScreen() {
  const { schoolData, tempPatient, department, subDepartment, activity } = useSchoolDept().state;
  const { flagAuthIsProcessing } = useAuth().state;
  const { compulsoryGroup } = useSchoolLoads();
  const actions = useSchoolAffiliation();
  const rollNumber = useDigitsEntry(String(tempPatient?.roll_number || ''), actions.changeRollNumber);
  const gradeAndClass = `${department?.dept_name ?? ''} ${subDepartment?.dept_name ?? ''}`;

  return (
    <Screen
      header={<FloatingHeader back={() => openRoute('Member/PatientAddModal')} statusBarColor="white" />}
    >
      <ScrollContainer>
        <View style={styles.content}>
          <SectionTitle hasSquare={false}>{IMLocalized('txt_school_dept_title_1')}</SectionTitle>
          <DescriptionText>{IMLocalized('txt_school_dept_title_2')}</DescriptionText>

          <FieldLabel>{IMLocalized('txt_educationInstituteName')}</FieldLabel>
          <View style={styles.field}>
            <ThemedText style={styles.value}>{schoolData?.company_name}</ThemedText>
          </View>

          <FieldLabel>{IMLocalized('txt_grade_class')}</FieldLabel>
          <Touchable
            accessibilityLabel={`${IMLocalized('txt_grade_class')} ${gradeAndClass}`.trim()}
            onPress={() => openRoute('Member/SelectClassScreen')}
            style={styles.field}
          >
            <ThemedText style={styles.value}>{gradeAndClass}</ThemedText>
            <PlusIcon size={20} color="gray3" />
          </Touchable>

          <FieldLabel>
            {`${IMLocalized('txt_activities')}\n※必須選択項目：${compulsoryGroup ?? ''}`}
          </FieldLabel>
          {/* The whole box opens the list; the plus sign does it for those who can't see the box. */}
          <Pressable accessible={false} tabIndex={-1} onPress={addActivity} style={styles.field}>
            <View style={styles.value}>
              <ChipLayout
                items={activity?.map(({ label, name }) => label ?? name)}
                onDelete={actions.removeActivity}
              />
            </View>
            <Touchable accessibilityLabel={IMLocalized('txt_activities')} onPress={addActivity}>
              <PlusIcon size={20} color="gray3" />
            </Touchable>
          </Pressable>

          <TextInputField
            label={IMLocalized('txt_rollnumber')}
            placeholder={IMLocalized('txt_rollnumber')}
            keyboardType="numeric"
            {...rollNumber}
          />

          <GradientButton
            size="xl"
            isLoading={actions.isBusy}
            onPress={actions.handleSubmit}
            style={styles.next}
          >
            {IMLocalized('txt_changeAfflication')}
          </GradientButton>
          {/* A new account's owner has no school to change or to leave yet. */}
          {tempPatient?.id !== undefined && !flagAuthIsProcessing && (
            <>
              <GradientButton size="l" color="gray6" onPress={actions.updateNewSchool} style={styles.change}>
                {IMLocalized('txt_registerNewSchool')}
              </GradientButton>
              <Touchable onPress={actions.unlinkFromSchool} style={styles.remove}>
                <ThemedText color="red" align="center" underline>
                  {IMLocalized('txt_unregisterLable')}
                </ThemedText>
              </Touchable>
            </>
          )}
        </View>
      </ScrollContainer>
    </Screen>
  );
}

const styles = StyleSheet.create({
  content: { padding: 16 },
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 50,
    marginBottom: 16,
    paddingVertical: 8,
    paddingHorizontal: 14,
    borderRadius: primaryTheme.cornerRadius.m,
    backgroundColor: primaryTheme.color.gray6,
  },
  value: { flex: 1 },
  next: { marginTop: 50 },
  change: { marginTop: 16 },
  remove: { padding: 16 },
});
