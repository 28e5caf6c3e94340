import { openRoute } from '@/app/navigation';
import { useScreenTexts } from '@/i18n/useScreenTexts';
import { Divider } from '@/ui/Divider';
import { HeroPage } from '@/ui/HeroPage';
import { PressableRow } from '@/ui/PressableRow';
import { Screen } from '@/ui/Screen';
import { ThemedText } from '@/ui/ThemedText';
import { TitleHeader } from '@/ui/TitleHeader';
import { accountLinkTexts } from './texts';

/** What a signed-in account can be linked to. */
export function AccountLink() {
  const texts = useScreenTexts(accountLinkTexts, 'en');
  return (
    <Screen header={<TitleHeader back>{texts.title}</TitleHeader>}>
      <HeroPage>
        <PressableRow onPress={() => openRoute('Profile/LinkGovernment')}>
          <ThemedText size="m1" weight="bold">
            {texts.linkCity}
          </ThemedText>
        </PressableRow>
        <Divider />
      </HeroPage>
    </Screen>
  );
}
