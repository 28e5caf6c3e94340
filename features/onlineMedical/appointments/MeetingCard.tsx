import { StyleSheet, View } from 'react-native';
import { openOutside } from '@/app/openPage';
import { clipboard } from '@/platform/clipboard';
import { settings } from '@/settings';
import { GradientButton } from '@/ui/GradientButton';
import { ThemedText } from '@/ui/ThemedText';
import { Touchable } from '@/ui/Touchable';
import { LinkIcon } from './icons';
import type { DetailTexts } from './texts';

interface Props {
  texts: DetailTexts;
  /** False until the appointment is loaded */
  isBooked: boolean;
  /** Comes after the booking */
  url?: string;
  /** "09:50" */
  entry: string;
  /** Called where the phone itself doesn't say that the link was copied. */
  onCopied: () => void;
}

/** The way into the video call. */
export function MeetingCard({ texts, isBooked, url, entry, onCopied }: Props) {
  const copyToClipboard = async (link: string) => {
    const isTold = await clipboard.copy(link, texts.txt_copie).catch(() => true);
    if (!isTold) onCopied();
  };
  return (
    <View style={styles.card}>
      <ThemedText weight="bold" color="gray2">
        {texts.txt_call_title}
      </ThemedText>
      {url ? (
        <Touchable onPress={() => void copyToClipboard(url)} style={styles.link}>
          <ThemedText underline color="darkblue" style={styles.address}>
            {url}
          </ThemedText>
          <View>
            <LinkIcon size={13} />
          </View>
        </Touchable>
      ) : (
        <ThemedText color="gray2">{isBooked ? texts.txt_call_pending : '----------'}</ThemedText>
      )}
      <GradientButton
        size="x"
        color="green2"
        onPress={() => void openOutside(url ?? settings.onlineCare.guide)}
      >
        {texts.txt_enter_meet}
      </GradientButton>
      <ThemedText weight="bold" size="m3" color="red2">
        {texts.txt_call_reminder.replace('{time}', () => entry)}
      </ThemedText>
      <ThemedText size="m1" color="gray2">
        {texts.txt_call_note}
      </ThemedText>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: 12, marginBottom: 16, padding: 16, borderRadius: 24, backgroundColor: '#fff' },
  link: { flexDirection: 'row', alignItems: 'center', gap: 6, minHeight: 44 },
  address: { flexShrink: 1 },
});
