import { StyleSheet, View } from 'react-native';
import type { SubAnswer } from '@/api/rails/diseases';
import { CheckBox } from '@/ui/CheckBox';
import { FuriText } from '@/ui/FuriText';
import { Gradient } from '@/ui/Gradient';
import { primaryTheme } from '@/ui/theme';
import { Touchable } from '@/ui/Touchable';

interface Option {
  id: number;
  title: string;
  sub_answers?: SubAnswer[];
  requireComment?: boolean;
}

/** The chosen option; `sub_answers` holds those picked, in the order they were picked. */
type ChosenOption = Option;

interface Props {
  choices: readonly Option[];
  /** One sub-answer at a time. */
  single?: boolean;
  chosen: readonly ChosenOption[];
  onChange: (chosen: ChosenOption[]) => void;
  isShowFuri?: boolean;
}

/** Options of which one is chosen, each unfolding its sub-answers. */
export function ChoiceOptionList({ choices, single = false, chosen, onChange, isShowFuri = false }: Props) {
  const isActiveChild = ({ id }: SubAnswer) =>
    chosen.some((entry) => entry.sub_answers?.some((picked) => picked.id === id));

  const updateParent = ({ id, title, requireComment }: Option) =>
    onChange([requireComment === undefined ? { id, title } : { id, title, requireComment }]);
  const updateChild = (parent: Option, { id, title }: SubAnswer) => {
    const entry = chosen.find(({ id }) => id === parent.id);
    if (!entry) return;
    const picked = entry.sub_answers ?? [];
    let sub_answers = [{ id, title }];
    if (!single && picked.some((child) => child.id === id)) {
      sub_answers = picked.filter((child) => child.id !== id);
    } else if (!single) {
      sub_answers = [...picked, { id, title }];
    }
    onChange([{ ...entry, sub_answers }]);
  };

  return (
    <View>
      {choices.map((choice) => {
        const isActiveParent = chosen.some(({ id }) => id === choice.id);
        return (
          <View key={choice.id} style={styles.card}>
            <View style={styles.clip}>
              <Touchable
                accessibilityRole="radio"
                accessibilityLabel={choice.title}
                aria-checked={isActiveParent}
                activeOpacity={0.9}
                onPress={() => updateParent(choice)}
              >
                <Gradient color={isActiveParent ? 'primary' : 'white'} style={styles.head}>
                  <FuriText
                    text={choice.title}
                    weight="bold"
                    color={isActiveParent ? 'white' : 'gray2'}
                    showFuri={isShowFuri}
                  />
                </Gradient>
              </Touchable>
              {isActiveParent &&
                choice.sub_answers?.map((child, index) => (
                  <Touchable
                    key={child.id}
                    accessibilityRole={single ? 'radio' : 'checkbox'}
                    accessibilityLabel={child.title}
                    aria-checked={isActiveChild(child)}
                    activeOpacity={0.9}
                    onPress={() => updateChild(choice, child)}
                    style={[styles.child, index > 0 && styles.ruled]}
                  >
                    <CheckBox single={single} isActive={isActiveChild(child)} />
                    <View style={styles.childText}>
                      <FuriText text={child.title} color="gray2" showFuri={isShowFuri} />
                    </View>
                  </Touchable>
                ))}
            </View>
          </View>
        );
      })}
    </View>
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
  // Clipping the card itself would cut off its shadow on phones.
  clip: { borderRadius: radius, overflow: 'hidden' },
  head: { minHeight: 48, paddingVertical: 12, paddingHorizontal: 16, justifyContent: 'center' },
  child: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 48,
    marginHorizontal: 16,
    paddingVertical: 12,
  },
  ruled: { borderTopWidth: 1, borderColor: '#e0e0e0' },
  childText: { flex: 1, marginStart: 12 },
});
