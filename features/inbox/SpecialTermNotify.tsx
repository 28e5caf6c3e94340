import { StyleSheet, View } from 'react-native';
import { tavroRailsApi } from '@/api/rails';
import { goBack, type ScreenProps } from '@/app/navigation';
import { dialogKeys } from '@/ui/dialogKeys';
import { WebviewDialog } from '@/ui/WebviewDialog';
import { useNoticeDetail } from './useNoticeDetail';

const page = (content: string) => `<!DOCTYPE html>
<html lang="ja">
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<style>
body {
  margin: 0 auto; padding: 1em 0.5em; width: 100%; box-sizing: border-box;
  font-family: Roboto, "Noto Sans JP", "Helvetica Neue", Helvetica, Arial, sans-serif;
  font-size: 0.875rem; letter-spacing: 0.1em;
}
</style>
</head>
<body>${content}</body>
</html>`;

/** Terms that the service announces. Either button leads back; neither is an answer to the server. */
export function SpecialTermNotify({ route }: ScreenProps<'Message/SpecialTermNotify'>) {
  const { notifyable_id } = route.params.notificationDetail;
  const { value } = useNoticeDetail(notifyable_id, (token, id) =>
    tavroRailsApi.notifications.getSpecialTermMessageDetail(token, { id }),
  );
  return (
    <View style={styles.page} {...dialogKeys}>
      <WebviewDialog
        isOpen
        isCenterAlign
        source={{ html: page(value?.term_content ?? 'Loading...') }}
        acceptText="同意して進む"
        cancelText="閉じる"
        onClickAccept={goBack}
        onClickCancel={goBack}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  // The card is as high as the window allows.
  page: {
    flex: 1,
    justifyContent: 'center',
    paddingVertical: 16,
    paddingHorizontal: 20,
    backgroundColor: 'rgba(0, 0, 0, 0.4)',
  },
});
