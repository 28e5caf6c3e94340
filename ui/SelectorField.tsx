import { useRoute } from '@react-navigation/native';
import dayjs from 'dayjs';
import { Image, StyleSheet, View, type TouchableOpacityProps } from 'react-native';
import { localeDate, localeDateTime, localeMonth } from '@/app/helpers/localeDates';
import { openRoute } from '@/app/navigation';
import type { SelectorItem } from '@/app/selectorItem';
import type { AppLanguage } from '@/i18n/language';
import { useScreenTexts, type ScreenTexts } from '@/i18n/useScreenTexts';
import { QrcodeScanIcon } from '@/ui/icons/QrcodeScanIcon';
import { FieldLabel } from './FieldLabel';
import { formatSelectedItems } from './formatSelectedItems';
import { primaryTheme, type ColorToken } from './theme';
import { ThemedText } from './ThemedText';
import { Touchable } from './Touchable';
import { useSchoolPicker } from './useSchoolPicker';

export interface SelectorFieldProps extends TouchableOpacityProps {
  /** Also the heading of the picker; a "*" in it marks a required field and stays out of the heading. */
  label: string;
  /** The label stands inside the box. */
  labelInline?: boolean;
  /** For a value that can't be changed here */
  hideArrow?: boolean;
  isNoneLabel?: boolean;
  labelColor?: ColorToken;
  showRedRequirement?: boolean;
  placeholder?: string;
  mode?:
    | 'date'
    | 'dateYM'
    | 'datetime'
    | 'single'
    | 'multiple'
    | 'picker'
    | 'company'
    | 'organizationQr'
    | 'schoolQr';
  items?: readonly SelectorItem[];
  /** A date text in the date modes, else the chosen items */
  value?: string | readonly SelectorItem[] | null;
  /** The parameter of the field's own route that takes the answer */
  paramKey?: string;
  maximumDate?: Date | string;
  minimumDate?: Date | string;
  screenName?: string;
  /** The school, the member and the route to return to, of mode "schoolQr" alone */
  company_id?: number | string;
  patient_id?: number | string;
  backTo?: string;
}

interface FieldTexts {
  /** Follows the label in the picker's heading. */
  selection: string;
  dates: AppLanguage;
}

const texts: ScreenTexts<FieldTexts> = {
  ja: { selection: 'を選択', dates: 'ja' },
  en: { selection: ' select', dates: 'en' },
  vi: { selection: ' Lựa chọn', dates: 'vi' },
  hi: { selection: 'चुनते हैं', dates: 'hi' },
  pt: { selection: 'selecione', dates: 'pt' },
  zh: { selection: '选择', dates: 'zh' },
  ar: { selection: ' يختار', dates: 'ar' },
};

const dateLayouts = { date: localeDate, dateYM: localeMonth, datetime: localeDateTime };

/** A box that shows a choice and opens its picker, which answers into the parameters of the field's route. */
export function SelectorField({
  label,
  labelInline = false,
  hideArrow = false,
  isNoneLabel = false,
  labelColor,
  showRedRequirement,
  placeholder = '',
  mode,
  items = [],
  value,
  paramKey = '',
  maximumDate,
  minimumDate,
  screenName,
  company_id,
  patient_id,
  backTo,
  onPress,
  disabled = false,
  style,
  ...boxProps
}: SelectorFieldProps) {
  const route = useRoute();
  const { selection, dates } = useScreenTexts(texts, 'en');
  const openSchool = useSchoolPicker();

  const openPicker = () => {
    const asked = { title: label.replace('*', '') + selection, paramKey, backTo: route.key };
    const date = typeof value === 'string' ? value : undefined;
    const chosen = Array.isArray(value) ? (value as readonly SelectorItem[]) : undefined;
    switch (mode) {
      case 'date':
        return openRoute('DatePickerModal', {
          ...asked,
          defaultValue: date,
          maximumDate: maximumDate && dayjs(maximumDate).toISOString(),
        });
      case 'dateYM':
        return openRoute('DateYMPickerModal', { ...asked, defaultValue: date, minimumDate });
      case 'datetime':
        return openRoute('DateTimePickerModal', { ...asked, defaultValue: date, maximumDate, minimumDate });
      case 'single':
      case 'multiple':
      case 'picker':
        return openRoute('SelectorModal', { ...asked, defaultValue: chosen, items, mode });
      case 'company':
        return openRoute('CompanySelectorModal', { ...asked, defaultValue: chosen, items, mode });
      case 'organizationQr':
        return openRoute('OrganizationQrModal', { paramKey, backTo: route.key });
      case 'schoolQr':
        // Without an answer there is nothing to open; the field stays as it was.
        openSchool(company_id, patient_id, { paramKey, backTo }).catch((error: unknown) =>
          console.warn('school', error),
        );
    }
  };

  const isDate = mode === 'date' || mode === 'dateYM' || mode === 'datetime';
  const isSchool = mode === 'schoolQr';
  const asksForSchool = isSchool && !patient_id;
  const isEmpty = value !== undefined && value !== null && !value.length;
  const chosenColor = screenName === 'parameterAnswer' ? 'primary' : 'gray2';

  let text = '';
  if (isDate && typeof value === 'string') text = dateLayouts[mode](value, dates);
  else if (!isDate && Array.isArray(value)) text = formatSelectedItems(value);
  const hasColor = asksForSchool ? !isEmpty : isDate ? value != null : Boolean(text);

  return (
    <View style={styles.field}>
      {!labelInline && !isNoneLabel && (
        <FieldLabel color={labelColor} showRedRequirement={showRedRequirement}>
          {label}
        </FieldLabel>
      )}
      <Touchable
        accessibilityLabel={`${label} ${text || placeholder}`.trim()}
        {...boxProps}
        disabled={disabled}
        onPress={onPress ?? openPicker}
        style={[styles.box, asksForSchool && styles.attention, disabled && styles.disabled, style]}
      >
        {labelInline && (
          <ThemedText weight="bold" color={isEmpty ? 'gray4' : chosenColor} style={styles.inlineLabel}>
            {label}
          </ThemedText>
        )}
        <ThemedText
          align={labelInline ? 'right' : 'left'}
          color={hasColor ? chosenColor : 'gray4'}
          // Of an appointment the hour must not be cut off.
          numberOfLines={isDate ? undefined : 1}
          style={labelInline ? styles.inlineValue : styles.value}
        >
          {text || placeholder}
        </ThemedText>
        {isSchool ? (
          <QrcodeScanIcon size={16} color="gray3" />
        ) : (
          !hideArrow && (
            <Image source={require('@/src/assets/images/consultations/arrow.png')} style={styles.arrow} />
          )
        )}
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  field: { marginBottom: 12 },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 50,
    paddingVertical: 4,
    paddingHorizontal: 16,
    borderRadius: 12,
    backgroundColor: primaryTheme.color.gray6,
  },
  attention: {
    minHeight: 54,
    borderWidth: 3,
    borderColor: '#e8381b',
    backgroundColor: primaryTheme.color.gray5,
  },
  disabled: { opacity: 0.5 },
  value: { flex: 1 },
  // A long label gives way to the value, which gives way to the label's longest word.
  inlineLabel: { flex: 1 },
  inlineValue: { flexShrink: 1, maxWidth: '70%' },
  arrow: { width: 13, height: 8 },
});
