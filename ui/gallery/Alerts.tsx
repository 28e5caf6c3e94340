import { useState } from 'react';
import { showAlert } from '@/platform/alert';
import { GradientButton } from '@/ui/GradientButton';
import { ThemedText } from '@/ui/ThemedText';
import { Page } from './Page';
import { Sample } from './Sample';

export function Alerts() {
  const [answer, setAnswer] = useState('まだ選ばれていません');
  const choice = (text: string) => ({ text, onPress: () => setAnswer(text) });

  return (
    <Page>
      <Sample name="showAlert: four buttons, one after another">
        <GradientButton
          onPress={() =>
            showAlert('写真の追加', '追加の方法を選んでください。', [
              choice('写真を撮る'),
              choice('写真を選ぶ'),
              { ...choice('写真を削除'), style: 'destructive' },
              { ...choice('キャンセル'), style: 'cancel' },
            ])
          }
        >
          四つのボタン
        </GradientButton>
        <GradientButton
          onPress={() => {
            showAlert('一つ目のお知らせ');
            showAlert('二つ目のお知らせ');
          }}
        >
          続けて二つ
        </GradientButton>
        <ThemedText accessibilityLiveRegion="polite">{answer}</ThemedText>
      </Sample>
    </Page>
  );
}
