import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { openRoute } from '@/app/navigation';
import { useMessages } from '@/app/stores/messages';
import { useOwnerEvent } from '@/app/useOwnerEvent';
import { useScreenTexts } from '@/i18n/useScreenTexts';
import { AppLogo } from '@/ui/AppLogo';
import { UserIcon } from '@/ui/icons/UserIcon';
import { RoundIconButton } from '@/ui/RoundIconButton';
import { BellIcon } from './BellIcon';
import { tabHeaderTexts } from './texts';

/** The bar over the top of each tab. */
export function TabHeader() {
  const { messages } = useMessages().state;
  const reportOwner = useOwnerEvent();
  const texts = useScreenTexts(tabHeaderTexts, 'en');

  const hasUnread = messages.some((notice) => !notice.is_read);

  const openInbox = () => {
    reportOwner('_NotificationBellIconClick');
    openRoute('Message');
  };
  return (
    <SafeAreaView edges={{ top: 'additive', left: 'additive', right: 'additive' }} style={styles.bar}>
      <View style={styles.row}>
        <View style={styles.logo}>
          <AppLogo width={49} height={26} />
        </View>
        <View>
          <RoundIconButton
            label={hasUnread ? `${texts.inbox} ${texts.unread}` : texts.inbox}
            onPress={openInbox}
          >
            <BellIcon color="gradient" size={24} />
          </RoundIconButton>
          {hasUnread && <View testID="unread" style={styles.dot} />}
        </View>
        <RoundIconButton label={texts.profile} onPress={() => openRoute('Profile')}>
          <UserIcon color="gradient" size={24} />
        </RoundIconButton>
      </View>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    top: 0,
    width: '100%',
    zIndex: 1,
    backgroundColor: 'rgba(242, 242, 242, 0.95)',
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 16 },
  logo: { flex: 1 },
  dot: {
    position: 'absolute',
    top: 0,
    end: 0,
    width: 12,
    height: 12,
    borderRadius: 6,
    backgroundColor: '#f04b4b',
    pointerEvents: 'none',
  },
});
