import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { GradientButton } from '@/ui/GradientButton';
import { ThemedText } from '@/ui/ThemedText';
import { updatedOn } from './updatedOn';

export interface IntentionFrameProps {
  title: string;
  /** When the latest answer was saved */
  savedAt?: string;
  /** Left out where the questions are saved together */
  saving?: { canSave: boolean; isSaving: boolean; save: () => Promise<unknown> };
  children: ReactNode;
}

/** A question about the care in old age, over its answers. */
export function IntentionFrame({ title, savedAt, saving, children }: IntentionFrameProps) {
  return (
    <View style={styles.frame}>
      <ThemedText size="s3" color="gray10">
        {updatedOn(savedAt)}
      </ThemedText>
      <ThemedText weight="bold" color="gray2" style={styles.title}>
        {title}
      </ThemedText>
      {children}
      {saving && (
        <GradientButton
          size="s"
          color={saving.canSave ? 'primary' : 'disabled'}
          disabled={!saving.canSave}
          isLoading={saving.isSaving}
          onPress={() => void saving.save()}
          style={styles.save}
        >
          保存する
        </GradientButton>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { marginBottom: 24 },
  title: { marginTop: 4, marginBottom: 8 },
  save: { marginTop: 16 },
});
