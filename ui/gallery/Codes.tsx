import { useState } from 'react';
import { View } from 'react-native';
import { CodeEntry } from '@/ui/CodeEntry';
import { QrCode } from '@/ui/QrCode';
import { ResendLinks } from '@/ui/ResendLinks';
import { ThemedText } from '@/ui/ThemedText';
import { Page } from './Page';
import { Sample } from './Sample';

export function Codes() {
  const [code, setCode] = useState('');
  return (
    <Page>
      <Sample name="QrCode" ground="#54a1c5">
        <QrCode value="https://tavro.example/certificates/1.pdf" size={141} label="陰性証明書" />
      </Sample>
      <Sample name="CodeEntry: nothing can be sent before something is typed">
        <View style={{ height: 700 }}>
          <CodeEntry
            texts={{
              description: '二次元バーコードをスキャンするか、会場コードを入力してください。',
              label: '会場コード',
              register: '登録する',
            }}
            needsText
            onScanned={(text, next) => {
              setCode(text);
              next();
            }}
            onInputText={setCode}
          />
        </View>
        <ThemedText>{code}</ThemedText>
      </Sample>
      <Sample name="ResendLinks: after five seconds">
        <ResendLinks
          centered
          onAsk={() => setCode('')}
          onResend={async () => setCode('SMS')}
          onCall={async () => setCode('電話')}
        />
      </Sample>
    </Page>
  );
}
