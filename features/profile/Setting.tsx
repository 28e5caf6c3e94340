import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { openRoute } from '@/app/navigation';
import type { PlainRoute } from '@/app/routes';
import { useAuth } from '@/app/stores/auth';
import { IMLocalized } from '@/i18n/IMLocalized';
import { appLanguages } from '@/i18n/language';
import { showAlert } from '@/platform/alert';
import { ChoiceItem } from '@/ui/ChoiceItem';
import { Divider } from '@/ui/Divider';
import { HeroPage } from '@/ui/HeroPage';
import { PressableRow } from '@/ui/PressableRow';
import { Screen } from '@/ui/Screen';
import { ThemedText } from '@/ui/ThemedText';
import { TitleHeader } from '@/ui/TitleHeader';
import { useDisplayLanguage } from './useDisplayLanguage';
import { useHasPassword } from './useHasPassword';

/** The settings of the account; members of the partner organisation have the language alone. */
export function Setting() {
  const { isVeltoUser } = useAuth().state;
  const hasPassword = useHasPassword();
  const change = (route: PlainRoute) => () =>
    hasPassword ? openRoute(route) : showAlert(IMLocalized('txt_keptElsewhere'));
  return (
    <Screen header={<TitleHeader back>{IMLocalized('txt_settingHeader')}</TitleHeader>}>
      <HeroPage>
        {isVeltoUser ? (
          <LanguageRow />
        ) : (
          <>
            <LinkRow label={IMLocalized('txt_changePass')} onPress={change('Profile/PasswordSetting')} />
            <LinkRow
              label={IMLocalized('txt_changemobile')}
              onPress={change('Profile/MobileNumberSetting')}
            />
            <LinkRow
              label={IMLocalized('txt_chnageEmail')}
              onPress={change('Profile/EmailChangeSettingScreen')}
            />
            <LanguageRow />
            <LinkRow label={IMLocalized('txt_addLink')} onPress={() => openRoute('Profile/AccountLink')} />
          </>
        )}
      </HeroPage>
    </Screen>
  );
}

function LinkRow({ label, onPress }: { label: string; onPress: () => void }) {
  return (
    <>
      <PressableRow onPress={onPress}>
        <ThemedText size="m1" weight="bold" color="gray2">
          {label}
        </ThemedText>
      </PressableRow>
      <Divider />
    </>
  );
}

function LanguageRow() {
  const [language, chooseLanguage] = useDisplayLanguage();
  const [isOpen, setIsOpen] = useState(false);
  const current = appLanguages.find(({ code }) => code === language) ?? appLanguages[0];
  return (
    <>
      <PressableRow expanded={isOpen} onPress={() => setIsOpen(!isOpen)}>
        <View style={styles.language}>
          <ThemedText size="m1" weight="bold" color="gray2">
            {IMLocalized('txt_changeLanguage')}
          </ThemedText>
          <ThemedText size="m1" weight="bold" color="gray2" align="right" style={styles.current}>
            {current.currentLabel}
          </ThemedText>
        </View>
      </PressableRow>
      {isOpen && (
        <View
          accessibilityRole="radiogroup"
          accessibilityLabel={IMLocalized('txt_changeLanguage')}
          style={styles.languages}
        >
          {appLanguages.map(({ code, label }) => (
            <ChoiceItem
              key={code}
              single
              isChosen={code === language}
              style={styles.choice}
              onPress={() => {
                setIsOpen(false);
                void chooseLanguage(code);
              }}
            >
              {label}
            </ChoiceItem>
          ))}
        </View>
      )}
      <Divider />
    </>
  );
}

const styles = StyleSheet.create({
  // Larger letters take a second row.
  language: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 12 },
  current: { flexGrow: 1, flexShrink: 1 },
  // Larger letters make it higher.
  languages: { minHeight: 300 },
  choice: { flexGrow: 1, minHeight: 42 },
});
