import { localeDateTime } from '@/app/helpers/localeDates';
import type { ScreenProps } from '@/app/navigation';
import { HeroPage } from '@/ui/HeroPage';
import { Screen } from '@/ui/Screen';
import { TitleHeader } from '@/ui/TitleHeader';
import { NoticeBody, NoticeLine, NoticeTitle } from './NoticeParts';
import { TranslationPicker } from './TranslationPicker';
import { useNoticeLanguage } from './useNoticeLanguage';
import { useNoticeTranslation } from './useNoticeTranslation';
import { useProtection } from './useProtection';

const tables = {
  ja: 'お知らせ内容',
  en: 'Notice contents',
  vi: 'Nội dung thông báo',
  hi: 'सूचना का विवरण',
  pt: 'Conteúdo do aviso',
  zh: '通知内容',
  ar: 'محتوى الإشعار',
};

/** A notice that the service's staff have written. */
export function MessageDetail({ route }: ScreenProps<'Message/MessageDetail'>) {
  const notice = route.params.notificationDetail;
  const { texts: header, language } = useNoticeLanguage(tables);
  const protection = useProtection(notice);
  const { title, body, ...picker } = useNoticeTranslation(
    { title: notice.title, body: notice.notification_text ?? '' },
    '===',
  );
  return (
    <Screen isBusy={protection.isBusy} header={<TitleHeader back>{header}</TitleHeader>}>
      <HeroPage>
        <TranslationPicker {...picker} />
        <NoticeLine
          date={localeDateTime(notice.created_at, language)}
          notice={notice}
          protection={protection}
        />
        <NoticeTitle>{title}</NoticeTitle>
        <NoticeBody isRead={notice.is_read}>{body}</NoticeBody>
      </HeroPage>
    </Screen>
  );
}
