import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useScreenTexts } from '@/i18n/useScreenTexts';
import { FuriText } from '@/ui/FuriText';
import { GradientButton } from '@/ui/GradientButton';
import { Loading } from '@/ui/Loading';
import { SectionTitle } from '@/ui/SectionTitle';
import { ThemedText } from '@/ui/ThemedText';
import { sharedTexts } from './texts';

interface Props {
  title: string;
  empty: string;
  loading: { failure?: string; reload: () => void };
  /** A card each; none until they have been loaded */
  children?: ReactNode[];
  /** Opens the older ones, too. */
  onShowAll?: () => void;
  isShowFuri?: boolean;
}

/** The newest records of one member. */
export function RecentRecords({ title, empty, loading, children, onShowAll, isShowFuri = false }: Props) {
  const texts = useScreenTexts(sharedTexts);
  if (!children) return <Loading {...loading} />;
  if (!children.length) {
    return (
      <View style={styles.empty}>
        <FuriText text={empty} weight="bold" color="gray3" align="center" showFuri={isShowFuri} />
      </View>
    );
  }
  return (
    <View>
      <SectionTitle isShowFuri={isShowFuri}>{title}</SectionTitle>
      {children}
      {onShowAll && (
        <GradientButton color="gray9" size="l" onPress={onShowAll}>
          <ThemedText color="primary" size="m1" weight="bold">
            {texts.allHistory}
          </ThemedText>
        </GradientButton>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ empty: { paddingVertical: 32 } });
