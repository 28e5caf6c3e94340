import type { ReactNode } from 'react';
import { StyleSheet, View, type TouchableOpacityProps } from 'react-native';
import { FuriText } from '@/ui/FuriText';
import { Gradient } from '@/ui/Gradient';
import { CheckIcon } from '@/ui/icons/CheckIcon';
import { textContent } from '@/ui/textContent';
import { primaryTheme } from '@/ui/theme';
import { Touchable } from '@/ui/Touchable';

interface Props extends TouchableOpacityProps {
  isActive?: boolean;
  /** For lists that take several options. */
  hasCheckbox?: boolean;
  /** The text with its readings inline, where they are known. */
  furiText?: string;
  isShowFuri?: boolean;
  children?: ReactNode;
}

/** One option of a question. */
export function AnswerChoiceRow({
  isActive = false,
  hasCheckbox = false,
  furiText,
  isShowFuri = false,
  children,
  style,
  ...touchableProps
}: Props) {
  const text = textContent(children);
  return (
    <Touchable
      accessibilityRole={hasCheckbox ? 'checkbox' : 'radio'}
      accessibilityLabel={text}
      aria-checked={isActive}
      {...touchableProps}
      style={[styles.card, style]}
    >
      <Gradient color={isActive ? 'primary' : 'white'} style={styles.face}>
        {hasCheckbox && (
          <View style={[styles.box, isActive ? styles.ticked : styles.unticked]}>
            {isActive && <CheckIcon color="gradient" size={16} />}
          </View>
        )}
        <View style={styles.text}>
          <FuriText
            text={text}
            furiText={furiText}
            showFuri={isShowFuri}
            weight="bold"
            color={isActive ? 'white' : 'gray2'}
          />
        </View>
      </Gradient>
    </Touchable>
  );
}

const radius = primaryTheme.cornerRadius.m;

const styles = StyleSheet.create({
  card: {
    marginBottom: 12,
    borderRadius: radius,
    backgroundColor: '#fff',
    boxShadow: '0 3px 6px rgba(0, 0, 0, 0.1)',
  },
  face: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 48,
    paddingVertical: 12,
    paddingHorizontal: 16,
    borderRadius: radius,
  },
  box: { width: 16, height: 16, marginEnd: 12, borderRadius: 4 },
  ticked: { backgroundColor: '#fff' },
  unticked: { borderWidth: 1, borderColor: '#e0e0e0' },
  text: { flex: 1 },
});
