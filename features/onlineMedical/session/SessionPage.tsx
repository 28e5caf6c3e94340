import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { openRoute } from '@/app/navigation';
import { settings } from '@/settings';
import type { ColorToken } from '@/ui/theme';
import { ThemedText } from '@/ui/ThemedText';
import { ButtonStrip } from '../ButtonStrip';
import { MemberScreen } from '../MemberScreen';

interface Props {
  title: string;
  titleColor?: ColorToken;
  /** The way home, of a session that is over */
  home?: string;
  /** What the white box holds */
  box: ReactNode;
  /** Below the box */
  children?: ReactNode;
}

/** The frame of the screens of a running session. */
export const SessionPage = ({ title, titleColor = 'darkblue', home, box, children }: Props) => (
  <MemberScreen
    back={false}
    close={Boolean(home)}
    footer={home && <ButtonStrip onPress={() => openRoute('Tab')}>{home}</ButtonStrip>}
  >
    <ThemedText size="l1" color={titleColor} align="center" accessibilityRole="header">
      {title}
    </ThemedText>
    <View style={styles.box}>{box}</View>
    <View style={styles.buttons}>{children}</View>
  </MemberScreen>
);

/** The room's address, to be read only. */
export const RoomAddress = () => (
  <ThemedText underline color="darkblue" align="center">
    {settings.onlineCare.sessionRoom}
  </ThemedText>
);

const styles = StyleSheet.create({
  box: { gap: 16, marginVertical: 24, padding: 16, borderRadius: 24, backgroundColor: '#fff' },
  buttons: { gap: 16 },
});
