import { StyleSheet, View } from 'react-native';
import { browser } from '@/platform/browser';
import { primaryTheme } from '@/ui/theme';
import { ThemedText } from '@/ui/ThemedText';
import { Touchable } from '@/ui/Touchable';
import { BellIcon } from '../BellIcon';

interface Props {
  title: string;
  description: string;
}

/** Leads to the place where notifications are switched on. */
export const PushPromptCard = ({ title, description }: Props) => (
  <Touchable activeOpacity={1} onPress={() => void browser.openAppSettings()} style={styles.card}>
    <BellIcon size={28} color="gray2" />
    <View style={styles.texts}>
      {!!title && (
        <ThemedText color="gray2" size="m1" weight="bold">
          {title}
        </ThemedText>
      )}
      <ThemedText color="gray2" size="s3">
        {description}
      </ThemedText>
    </View>
  </Touchable>
);

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 16,
    borderRadius: primaryTheme.cornerRadius.m,
    backgroundColor: '#FFF8C4',
  },
  texts: { flex: 1, gap: 4 },
});
