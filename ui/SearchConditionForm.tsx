import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import type { SelectorItem } from '@/app/selectorItem';
import { useSelectors } from '@/app/stores/selectors';
import { IMLocalized, type TextKey } from '@/i18n/IMLocalized';
import { FreeCommentInput } from './answers/FreeCommentInput';
import { DescriptionText } from './DescriptionText';
import { SectionTitle } from './SectionTitle';
import { SelectorField } from './SelectorField';

interface ListField {
  label: TextKey;
  placeholder?: TextKey;
  mode: 'single' | 'multiple';
}

const listFields = {
  specialties: { label: 'txt_department', placeholder: 'txt_family', mode: 'multiple' },
  genders: { label: 'txt_Sex', placeholder: 'txt_sex_placeholder', mode: 'multiple' },
  ageBuckets: { label: 'txt_age', placeholder: 'txt_age_placeholder', mode: 'multiple' },
  weekdays: { label: 'txt_buiness_day', placeholder: 'txt_days_placeholder', mode: 'single' },
  drugstoreTypes: { label: 'txt_drugStoreType', placeholder: 'txt_pharmacy', mode: 'multiple' },
  favorites: { label: 'txt_favorite', mode: 'multiple' },
  doctorSortTypes: { label: 'txt_sortOrder', mode: 'single' },
  hours: { label: 'txt_Time', mode: 'single' },
} satisfies Record<string, ListField>;

export type ConditionField =
  | { fieldType: keyof typeof listFields; selected?: readonly SelectorItem[] }
  | { fieldType: 'keyword'; value?: string };

interface Props {
  title: string;
  description: string;
  conditionFields: readonly ConditionField[];
}

/** The conditions of a search. Each answers into the parameter of the screen's route that is called like its type. */
export function SearchConditionForm({ title, description, conditionFields }: Props) {
  const { state: lists } = useSelectors();
  const navigation = useNavigation();
  return (
    <View style={styles.form}>
      <SectionTitle color="primary">{title}</SectionTitle>
      <DescriptionText>{description}</DescriptionText>
      {conditionFields.map((field) => {
        if (field.fieldType === 'keyword') {
          return (
            <FreeCommentInput
              key="keyword"
              label={IMLocalized('txt_keyword')}
              placeholder={IMLocalized('txt_example')}
              defaultValue={field.value}
              // The box has several lines, but no name has a line break.
              onChangeText={(text) =>
                navigation.setParams({ keyword: text.replace(/[\r\n]+/g, '') } as object)
              }
            />
          );
        }
        const { label, placeholder, mode }: ListField = listFields[field.fieldType];
        return (
          <SelectorField
            key={field.fieldType}
            labelInline
            label={IMLocalized(label)}
            placeholder={placeholder && IMLocalized(placeholder)}
            mode={mode}
            items={lists[field.fieldType]}
            value={field.selected ?? []}
            paramKey={field.fieldType}
          />
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({ form: { marginBottom: 12 } });
