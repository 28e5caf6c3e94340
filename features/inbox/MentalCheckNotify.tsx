import { StyleSheet, View } from 'react-native';
import { tavroRailsApi } from '@/api/rails';
import { localeDateTime } from '@/app/helpers/localeDates';
import { openRoute, type ScreenProps } from '@/app/navigation';
import { GradientButton } from '@/ui/GradientButton';
import { Loading } from '@/ui/Loading';
import { Screen } from '@/ui/Screen';
import { ScrollContainer } from '@/ui/ScrollContainer';
import { primaryTheme } from '@/ui/theme';
import { ThemedText } from '@/ui/ThemedText';
import { TitleHeader } from '@/ui/TitleHeader';
import { decoded, NoticeBody, NoticeLine } from './NoticeParts';
import { TranslationPicker } from './TranslationPicker';
import { useNoticeDetail } from './useNoticeDetail';
import { useNoticeLanguage } from './useNoticeLanguage';
import { useNoticeTranslation } from './useNoticeTranslation';
import { useProtection } from './useProtection';

const tables = {
  ja: { txtSender: '送信者', txtSubmit: 'こころの健康観察の実施' },
  en: { txtSender: 'Sender', txtSubmit: 'Mental health observation' },
  vi: { txtSender: 'Người gửi', txtSubmit: 'Thực hiện theo dõi sức khỏe tinh thần' },
  hi: { txtSender: 'प्रेषक', txtSubmit: 'मानसिक स्वास्थ्य जाँच करें' },
  pt: { txtSender: 'Remetente', txtSubmit: 'Fazer a observação da saúde mental' },
  zh: { txtSender: '发件人', txtSubmit: '进行心理健康观察' },
  ar: { txtSender: 'المرسل', txtSubmit: 'إجراء متابعة الصحة النفسية' },
};

/** An organisation asks how its people feel. */
export function MentalCheckNotify({ route }: ScreenProps<'Message/MentalCheckNotify'>) {
  const notice = route.params.notificationDetail;
  const { texts, language, choose } = useNoticeLanguage(tables);
  const protection = useProtection(notice);
  const detail = useNoticeDetail(notice.notifyable_id, (token, id) =>
    tavroRailsApi.notifications.getMentalCheckMessageDetail(token, { id }),
  );
  const given = detail.value?.title ?? '';
  const message = detail.value?.message ?? '';
  const { title, body, ...picker } = useNoticeTranslation({ title: given, body: message }, '+++', (text) => ({
    title: given,
    body: text,
  }));
  const translatedAction: typeof picker.translatedAction = (text, chosen) => {
    choose(chosen);
    picker.translatedAction(text, chosen);
  };

  return (
    <Screen isBusy={protection.isBusy} inlineHeader header={<TitleHeader back>{decoded(title)}</TitleHeader>}>
      <ScrollContainer bottomButton="s">
        <View style={styles.content}>
          {!!given && !!message && (
            <TranslationPicker targetText={picker.targetText} translatedAction={translatedAction} />
          )}
          <NoticeLine
            date={localeDateTime(notice.created_at, language)}
            notice={notice}
            protection={protection}
          />
          <ThemedText size="m1" color="gray2" style={styles.sender}>
            {`${texts.txtSender}: ${detail.value?.company_name ?? ''}`}
          </ThemedText>
          {detail.value ? (
            <NoticeBody isRead={notice.is_read}>{body}</NoticeBody>
          ) : (
            <Loading failure={detail.failure} reload={detail.reload} />
          )}
          <GradientButton
            size="l"
            color="primary"
            shadow={false}
            onPress={() => openRoute('Consultation', { diseaseType: 'MentalCheck' })}
            style={styles.button}
          >
            {texts.txtSubmit}
          </GradientButton>
        </View>
      </ScrollContainer>
    </Screen>
  );
}

const styles = StyleSheet.create({
  content: { padding: 8 },
  sender: {
    marginBottom: 16,
    padding: 12,
    borderRadius: primaryTheme.cornerRadius.m,
    backgroundColor: primaryTheme.color.gray6,
  },
  button: { marginTop: 32 },
});
