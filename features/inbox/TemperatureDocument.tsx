import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { tavroRailsApi } from '@/api/rails';
import type { DocumentNotice } from '@/api/rails/notifications';
import { localeDateTime } from '@/app/helpers/localeDates';
import type { ScreenProps } from '@/app/navigation';
import { openOutside } from '@/app/openPage';
import { IMLocalized } from '@/i18n/IMLocalized';
import { BottomSheet } from '@/ui/BottomSheet';
import { GradientButton } from '@/ui/GradientButton';
import { Loading } from '@/ui/Loading';
import { pictureUrl } from '@/ui/pictureUrl';
import { Screen } from '@/ui/Screen';
import { ScrollContainer } from '@/ui/ScrollContainer';
import { primaryTheme } from '@/ui/theme';
import { ThemedText } from '@/ui/ThemedText';
import { TitleHeader } from '@/ui/TitleHeader';
import { Touchable } from '@/ui/Touchable';
import { FileBlock } from './FileBlock';
import { DocumentIcon } from './icons';
import { NoticeBody, NoticeLine, NoticeTitle } from './NoticeParts';
import { TranslationPicker } from './TranslationPicker';
import { useNoticeDetail } from './useNoticeDetail';
import { useNoticeLanguage } from './useNoticeLanguage';
import { useNoticeTranslation } from './useNoticeTranslation';
import { useProtection } from './useProtection';

type AttachedFile = NonNullable<DocumentNotice['attached_files']>[number];

const tables = {
  ja: { txtNotice: 'お知らせ', txtImage: '画像' },
  en: { txtNotice: 'Notices', txtImage: 'Image' },
  vi: { txtNotice: 'Thông báo', txtImage: 'Hình ảnh' },
  hi: { txtNotice: 'सूचनाएँ', txtImage: 'चित्र' },
  pt: { txtNotice: 'Avisos', txtImage: 'Imagem' },
  zh: { txtNotice: '通知', txtImage: '图片' },
  ar: { txtNotice: 'الإشعارات', txtImage: 'صورة' },
};

const openFile = ({ file_path }: AttachedFile) => openOutside(pictureUrl(file_path) ?? file_path);

/** A notice of a school, a company, a city or the family doctor, with its files. */
export function TemperatureDocument({ route }: ScreenProps<'Message/TemperatureDocument'>) {
  const notice = route.params.notificationDetail;
  const { texts, language } = useNoticeLanguage(tables);
  const protection = useProtection(notice);
  const detail = useNoticeDetail(notice.notifyable_id, (token, id) =>
    tavroRailsApi.notifications.getMessageListDetail(token, notice.notifyable_type, { id }),
  );
  const date = detail.value?.date;
  const message = detail.value?.message ?? '';
  const files = detail.value?.attached_files ?? [];
  const { title, body, ...picker } = useNoticeTranslation({ title: notice.title, body: message }, '===');

  return (
    <Screen isBusy={protection.isBusy} header={<TitleHeader back>{texts.txtNotice}</TitleHeader>}>
      <ScrollContainer bottomButton="s">
        <View style={styles.content}>
          {!!message && <TranslationPicker {...picker} />}
          <NoticeLine date={localeDateTime(date, language)} notice={notice} protection={protection}>
            {files.length > 0 && <DocumentIcon size={20} color="gray4" />}
          </NoticeLine>
          <NoticeTitle>{title}</NoticeTitle>
          {detail.value ? (
            <NoticeBody isRead={notice.is_read}>{body}</NoticeBody>
          ) : (
            <Loading failure={detail.failure} reload={detail.reload} />
          )}
          {files.length > 0 && <Files files={files} imageText={texts.txtImage} />}
        </View>
      </ScrollContainer>
    </Screen>
  );
}

/** One file opens at once, several from a sheet. */
function Files({ files, imageText }: { files: AttachedFile[]; imageText: string }) {
  const [isOpen, setOpen] = useState(false);
  const [first, ...others] = files;
  const card = (shown: AttachedFile[], onPress: () => void) => (
    <Touchable
      key={shown[0]?.file_path}
      accessibilityLabel={shown.map(({ file_name }) => file_name).join(' ')}
      onPress={onPress}
      style={styles.card}
    >
      <FileBlock files={shown} imageText={imageText} />
      <View style={styles.names}>
        {shown.map(({ file_name, file_path }) => (
          <ThemedText key={file_path} size="m1" color="gray2">
            ・{file_name}
          </ThemedText>
        ))}
      </View>
    </Touchable>
  );
  return (
    <>
      {card(files, () => (others.length ? setOpen(true) : first && void openFile(first)))}
      <BottomSheet
        isOpen={isOpen}
        label={files.map(({ file_name }) => file_name).join(' ')}
        onClose={() => setOpen(false)}
      >
        <ScrollView>{files.map((file) => card([file], () => void openFile(file)))}</ScrollView>
        <GradientButton size="l" color="white" onPress={() => setOpen(false)}>
          {IMLocalized('txt_close')}
        </GradientButton>
      </BottomSheet>
    </>
  );
}

const styles = StyleSheet.create({
  content: { padding: 8 },
  card: {
    flexDirection: 'row',
    marginVertical: 8,
    borderWidth: 1,
    borderColor: primaryTheme.color.gray5,
    borderRadius: primaryTheme.cornerRadius.m,
    overflow: 'hidden',
  },
  names: { flex: 1, justifyContent: 'center', padding: 12 },
});
