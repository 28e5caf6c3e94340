import { StyleSheet, View } from 'react-native';
import type { QuestionnaireListItem } from '@/api/rails/questionnaire';
import { localeDateTime } from '@/app/helpers/localeDates';
import { avatarImage } from '@/ui/avatarImage';
import { AvatarPicture } from '@/ui/AvatarPicture';
import { primaryTheme } from '@/ui/theme';
import { ThemedText } from '@/ui/ThemedText';
import { Touchable } from '@/ui/Touchable';

interface Props {
  item: QuestionnaireListItem;
  onPress: () => void;
}

function statusOf({ is_answered, is_done }: QuestionnaireListItem) {
  if (is_answered) return '回答済';
  return is_done ? '未回答' : '回答受付中';
}

/** A questionnaire in the list. One that closed without an answer has nothing to show. */
export function QuestionnaireListRow({ item, onPress }: Props) {
  const { is_answered, is_done, patient_name, questionnaire_title, time } = item;
  const isOpen = !is_answered && !is_done;
  return (
    <Touchable disabled={is_done && !is_answered} onPress={onPress} style={styles.card}>
      <View style={styles.content}>
        <AvatarPicture
          size={40}
          borderRadius={20}
          iconSize={24}
          image={avatarImage(item.patient_profile_pic)}
        />
        <View style={styles.texts}>
          <ThemedText size="s3">{patient_name}</ThemedText>
          <ThemedText size="m2" weight="bold">
            {questionnaire_title}
          </ThemedText>
          <ThemedText size="s3" color="gray3">
            {is_answered ? '回答日時：' : '受信日時：'}
            {localeDateTime(time, 'ja')}
          </ThemedText>
        </View>
      </View>
      <View style={[styles.status, isOpen && styles.open]}>
        <ThemedText size="s3" weight="bold" color="white" align="center" letterSpacing={2}>
          {statusOf(item)}
        </ThemedText>
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: { borderRadius: primaryTheme.cornerRadius.m, backgroundColor: '#fff', overflow: 'hidden' },
  content: { flexDirection: 'row', gap: 12, padding: 16 },
  texts: { flex: 1, gap: 4 },
  status: { padding: 4, backgroundColor: primaryTheme.color.gray4 },
  open: { backgroundColor: primaryTheme.color.green1 },
});
