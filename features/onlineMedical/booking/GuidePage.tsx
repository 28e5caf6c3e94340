import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { openOutside } from '@/app/openPage';
import { settings } from '@/settings';
import { Gradient } from '@/ui/Gradient';
import { primaryTheme } from '@/ui/theme';
import { ThemedText } from '@/ui/ThemedText';
import type { GuidePageContent } from './guidePages';

interface Props extends GuidePageContent {
  /** Of the coloured block behind the picture, px */
  blockHeight: number;
  /** The other pages wait beside the screen, where the keyboard must not lead. */
  isShown: boolean;
}

export function GuidePage({ title, hasFees, description, image, hasLink, blockHeight, isShown }: Props) {
  return (
    <View style={styles.page}>
      <Gradient color="primary" style={[styles.block, { height: blockHeight }]}>
        <Image source={image} style={styles.picture} resizeMode="contain" accessible={false} aria-hidden />
      </Gradient>
      <ScrollView tabIndex={isShown ? 0 : -1} style={styles.scroll} contentContainerStyle={styles.text}>
        {title && (
          <ThemedText weight="bold" size="m3" color="primary" accessibilityRole="header">
            {title}
          </ThemedText>
        )}
        {hasFees && (
          <View style={styles.fees}>
            <ThemedText weight="bold" color="gray2">
              Tavroのオンライン診療利用料
            </ThemedText>
            <ThemedText color="gray2">無料</ThemedText>
            <ThemedText weight="bold" color="gray2">
              診療費用・調剤費用
            </ThemedText>
            <ThemedText color="gray2">診療後に確定します</ThemedText>
          </View>
        )}
        <ThemedText size="m1" color="gray2">
          {description}
        </ThemedText>
        {hasLink && (
          <ThemedText
            size="m1"
            underline
            color="darkblue"
            accessibilityRole={isShown ? 'link' : undefined}
            onPress={isShown ? () => void openOutside(settings.onlineCare.guide) : undefined}
            style={styles.link}
          >
            さらに詳しいオンライン診療の説明はこちら
          </ThemedText>
        )}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: primaryTheme.color.gray6 },
  block: { alignItems: 'center', justifyContent: 'flex-end', marginBottom: 40, overflow: 'hidden' },
  picture: { width: '100%', height: '78%' },
  // Ends above the button, which stands over the page.
  scroll: { marginBottom: 98 },
  text: { gap: 12, paddingHorizontal: 24, paddingBottom: 8 },
  fees: { alignItems: 'center', padding: 12, borderRadius: 12, backgroundColor: '#fff' },
  link: { paddingVertical: 8 },
});
