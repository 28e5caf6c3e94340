import { StyleSheet, View } from 'react-native';
import { FuriText } from '@/ui/FuriText';
import type { ColorToken, FontSizeToken } from '@/ui/theme';

interface Props {
  children: string;
  size?: FontSizeToken;
  color?: ColorToken;
  isShowFuri?: boolean;
  /** Something stands above the comment. */
  hasRule?: boolean;
}

/** The comment of an answered card, under a short rule; nothing for an empty one. */
export function AnsweredComment({
  children,
  size,
  color = 'white',
  isShowFuri = false,
  hasRule = true,
}: Props) {
  if (!children) return null;
  return (
    <>
      {hasRule && <View style={styles.rule} />}
      <FuriText text={children} color={color} size={size} showFuri={isShowFuri} />
    </>
  );
}

const styles = StyleSheet.create({
  rule: { width: 24, height: 1, marginVertical: 8, backgroundColor: '#fff' },
});
