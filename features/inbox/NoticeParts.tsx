import { decodeHTMLStrict } from 'entities/decode';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { UserNotification } from '@/api/rails/notifications';
import { useScreenTexts } from '@/i18n/useScreenTexts';
import { LockIcon } from '@/ui/icons/LockIcon';
import { LinkedText, webLinks } from '@/ui/LinkedText';
import { ThemedText } from '@/ui/ThemedText';
import { Touchable } from '@/ui/Touchable';
import { OpenLockIcon } from './icons';
import { inboxTexts } from './texts';
import type { useProtection } from './useProtection';

const links = webLinks('#54a1c5');

interface NoticeLineProps {
  date: string;
  notice: UserNotification;
  protection: ReturnType<typeof useProtection>;
  children?: ReactNode;
}

/** A notice's date and, unless it lies in the trash, the lock that keeps it from there. */
export function NoticeLine({ date, notice, protection, children }: NoticeLineProps) {
  const texts = useScreenTexts(inboxTexts, 'en');
  const { isProtected, toggle } = protection;
  const Icon = isProtected ? LockIcon : OpenLockIcon;
  return (
    <View style={styles.line}>
      <ThemedText color="gray4" style={styles.date}>
        {date}
      </ThemedText>
      {children}
      {!notice.is_deleted && (
        <Touchable
          accessibilityRole="switch"
          aria-checked={isProtected}
          aria-label={texts.txtProtected}
          hitSlop={5}
          onPress={toggle}
          style={styles.lock}
        >
          <Icon size={20} color={isProtected ? 'primary' : 'gray3'} />
        </Touchable>
      )}
    </View>
  );
}

export const decoded = (text?: string | null) => decodeHTMLStrict(text ?? '');

export const NoticeTitle = ({ children }: { children: string }) => (
  <ThemedText size="m1" weight="medium" color="gray2" style={styles.title}>
    {decoded(children).replace('``', '"')}
  </ThemedText>
);

export const NoticeBody = ({ children, isRead }: { children: string; isRead: boolean }) => (
  <LinkedText parts={links} allowFontScaling={false} color="gray2" weight={isRead ? 'normal' : 'bold'}>
    {decoded(children)}
  </LinkedText>
);

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 44 },
  date: { flexShrink: 1 },
  lock: {
    width: 44,
    height: 44,
    marginStart: 'auto',
    alignItems: 'center',
    justifyContent: 'center',
  },
  title: { marginBottom: 8 },
});
