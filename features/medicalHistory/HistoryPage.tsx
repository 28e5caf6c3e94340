import type { ReactNode, Ref } from 'react';
import { StyleSheet, View, type ScrollViewInstance } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ask } from '@/app/ask';
import { useSchoolDept } from '@/app/stores/schoolDept';
import { leaveSettled, useUnsavedQuestion } from '@/app/useUnsavedQuestion';
import { IMLocalized } from '@/i18n/IMLocalized';
import { GradientButton } from '@/ui/GradientButton';
import { HeroPage } from '@/ui/HeroPage';
import { Screen } from '@/ui/Screen';
import { ThemedText } from '@/ui/ThemedText';
import { TitleHeader } from '@/ui/TitleHeader';

interface Props {
  title: string;
  /** Something was entered that "save" takes along. */
  isChanged?: boolean;
  onSave: () => void;
  /** For a record that exists: the link, the question that it asks first, and what it does. */
  deletion?: false | { label: string; question: string; run: () => void };
  refScrollView?: Ref<ScrollViewInstance>;
  children: ReactNode;
}

/** A page of the medical history over its save button. */
export function HistoryPage({ title, isChanged = false, onSave, deletion, refScrollView, children }: Props) {
  const { tempPatient: member } = useSchoolDept().state;
  const { bottom } = useSafeAreaInsets();
  useUnsavedQuestion(isChanged);
  return (
    <Screen
      header={
        <TitleHeader back member={member}>
          {title}
        </TitleHeader>
      }
    >
      <HeroPage refScrollView={refScrollView}>{children}</HeroPage>
      <View style={[styles.buttons, { paddingBottom: bottom + 12 }]}>
        <GradientButton size="xl" onPress={() => leaveSettled(onSave)}>
          保存する
        </GradientButton>
        {deletion && (
          <ThemedText
            color="red"
            align="center"
            underline
            style={styles.delete}
            onPress={async () => {
              if (await confirms(deletion.question)) leaveSettled(deletion.run);
            }}
          >
            {deletion.label}
          </ThemedText>
        )}
      </View>
    </Screen>
  );
}

export const confirms = (question: string) =>
  ask(IMLocalized('txt_app_name'), question, [
    { text: IMLocalized('txt_cancel'), style: 'cancel' },
    { text: IMLocalized('txt_OK'), value: true },
  ]);

const styles = StyleSheet.create({
  buttons: { paddingTop: 12, paddingHorizontal: 16, backgroundColor: '#fff' },
  delete: { paddingVertical: 12 },
});
