import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { stressCheckLanguages, type StressCheckLanguage } from '@/app/consultation/stressCheckList';
import { useScreenTexts, type ScreenTexts } from '@/i18n/useScreenTexts';
import { BackButton, type BackTarget } from '@/ui/BackButton';
import { Flag } from '@/ui/Flag';
import { ChevronDownIcon } from '@/ui/icons/ChevronDownIcon';
import { PopUpMenu } from '@/ui/PopUpMenu';
import { primaryTheme } from '@/ui/theme';
import { ThemedText } from '@/ui/ThemedText';
import { Touchable } from './Touchable';

interface Props {
  back: BackTarget;
  /** The title */
  children?: ReactNode;
  /** What the menu shows first; it keeps its own choice from then on. */
  selectedLang?: StressCheckLanguage;
  /** Draws the menu of languages. */
  right?: { onPress: (code: StressCheckLanguage) => void };
  backgroundColor?: keyof typeof barColors;
  statusBarColor?: keyof typeof barColors;
}

const barColors = { white: '#fff', gray9: primaryTheme.color.gray9, transparent: 'transparent' };

/** The bar over the stress check's choice and its report, with the languages that both come in. */
export function StressCheckLanguageHeader({
  back,
  children,
  selectedLang = 'jp',
  right,
  backgroundColor,
  statusBarColor,
}: Props) {
  const insets = useSafeAreaInsets();
  return (
    <View style={[styles.bar, { backgroundColor: backgroundColor && barColors[backgroundColor] }]}>
      <View style={{ height: insets.top, backgroundColor: statusBarColor && barColors[statusBarColor] }} />
      <View style={styles.row}>
        <BackButton to={back} />
        <View style={styles.title}>
          {typeof children === 'string' ? (
            <ThemedText weight="bold" color="primary" align="center" accessibilityRole="header">
              {children}
            </ThemedText>
          ) : (
            children
          )}
        </View>
        {right ? (
          <LanguageMenu initial={selectedLang} onChoose={right.onPress} />
        ) : (
          <View style={styles.slot} />
        )}
      </View>
    </View>
  );
}

const menuNames: ScreenTexts<string> = {
  ja: '質問の言語',
  en: 'Language of the questions',
  vi: 'Ngôn ngữ câu hỏi',
  hi: 'प्रश्नों की भाषा',
  pt: 'Idioma das perguntas',
  zh: '问题语言',
  ar: 'لغة الأسئلة',
};

const languageItems = stressCheckLanguages.map((language) => ({ ...language, value: language.code }));

function LanguageMenu({
  initial,
  onChoose,
}: {
  initial: StressCheckLanguage;
  onChoose: (code: StressCheckLanguage) => void;
}) {
  const insets = useSafeAreaInsets();
  const name = useScreenTexts(menuNames);
  const [code, setCode] = useState(initial);
  const [isOpen, setIsOpen] = useState(false);
  const chosen = stressCheckLanguages.find((language) => language.code === code)!;

  return (
    <>
      <Touchable
        accessibilityLabel={`${name} ${chosen.label}`}
        onPress={() => setIsOpen(true)}
        style={styles.entry}
      >
        <Flag iso={chosen.country} />
        <ThemedText size="m1">{chosen.label}</ThemedText>
        <ChevronDownIcon size={20} color="gray2" />
      </Touchable>
      <PopUpMenu
        label={name}
        items={languageItems}
        value={code}
        place={isOpen ? { end: 16, top: insets.top + 62 } : undefined}
        icon={({ country }) => <Flag iso={country} />}
        onChoose={(language) => {
          setCode(language.code);
          onChoose(language.code);
        }}
        onClose={() => setIsOpen(false)}
      />
    </>
  );
}

const styles = StyleSheet.create({
  bar: { position: 'absolute', top: 0, left: 0, width: '100%', zIndex: 1 },
  row: { flexDirection: 'row', alignItems: 'center', padding: 16 },
  title: { flex: 1, alignItems: 'center', paddingHorizontal: 8 },
  slot: { width: 42 },
  entry: { flexDirection: 'row', alignItems: 'center', gap: 6, minHeight: 44 },
});
