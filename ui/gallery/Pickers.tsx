import { useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { openRoute } from '@/app/navigation';
import { CustomAlert } from '@/ui/CustomAlert';
import { TextButton } from '@/ui/TextButton';
import { ThemedText } from '@/ui/ThemedText';
import { WheelSheet } from '@/ui/WheelSheet';
import { Page } from './Page';
import { Sample } from './Sample';

const items = ['内科', '小児科', '皮膚科', '眼科', '耳鼻咽喉科', '整形外科', '精神科'].map(
  (label, index) => ({
    label,
    value: String(index),
  }),
);

const temperatures = Array.from({ length: 80 }, (_, index) => {
  const value = (34 + index / 10).toFixed(1);
  return { label: `${value}°C`, value };
});

const picture = `data:image/svg+xml,${encodeURIComponent(
  '<svg xmlns="http://www.w3.org/2000/svg" width="300" height="200"><rect width="300" height="200" fill="#83bce2"/><circle cx="150" cy="100" r="60" fill="#fff"/></svg>',
)}`;

export function Pickers() {
  const { key, params } = useRoute();
  const [temperature, setTemperature] = useState(temperatures[20]);
  const [isWheelOpen, setIsWheelOpen] = useState(false);
  const [isAlertOpen, setIsAlertOpen] = useState(false);
  const list = { items, paramKey: 'list', backTo: key, title: '診療科を選択' };
  return (
    <Page>
      <Sample name="Answers">
        <ThemedText testID="answers" size="m1">
          {JSON.stringify(params ?? {})}
        </ThemedText>
      </Sample>
      <Sample name="Picker routes" row>
        <TextButton onPress={() => openRoute('SelectorModal', { ...list, mode: 'single' })}>
          Single
        </TextButton>
        <TextButton onPress={() => openRoute('SelectorModal', { ...list, mode: 'multiple' })}>
          Multiple
        </TextButton>
        <TextButton onPress={() => openRoute('SelectorModal', { ...list, mode: 'picker' })}>Wheel</TextButton>
        <TextButton onPress={() => openRoute('CompanySelectorModal', { ...list, mode: 'company' })}>
          Company
        </TextButton>
        <TextButton onPress={() => openRoute('DatePickerModal', { paramKey: 'date', backTo: key })}>
          Date
        </TextButton>
        <TextButton onPress={() => openRoute('DateYMPickerModal', { paramKey: 'month', backTo: key })}>
          Month
        </TextButton>
        <TextButton onPress={() => openRoute('DateTimePickerModal', { paramKey: 'time', backTo: key })}>
          Date and time
        </TextButton>
      </Sample>
      <Sample name="Full screens" row>
        <TextButton onPress={() => openRoute('ImageDetailScreen', { uri: picture })}>Picture</TextButton>
        <TextButton onPress={() => openRoute('WebviewFullModal', { uri: picture })}>Web page</TextButton>
      </Sample>
      <Sample name="WheelSheet" row>
        <TextButton onPress={() => setIsWheelOpen(true)}>{temperature?.label}</TextButton>
      </Sample>
      {isWheelOpen && (
        <WheelSheet
          title="体温の選択"
          items={temperatures}
          defaultValue={temperature}
          onAnswer={(item) => {
            setTemperature(item);
            setIsWheelOpen(false);
          }}
          onCancel={() => setIsWheelOpen(false)}
        />
      )}
      <Sample name="CustomAlert" row>
        <TextButton onPress={() => setIsAlertOpen(true)}>Alert</TextButton>
      </Sample>
      <CustomAlert
        modalVisible={isAlertOpen}
        setModalVisible={setIsAlertOpen}
        title="予約をキャンセルしますか？"
        message="キャンセルすると元に戻せません。"
        buttons={[{ text: '戻る' }, { text: 'キャンセルする', styles: { color: '#eb5757' } }]}
        android={{ title: { color: 'red' } }}
        ios={{ title: { color: 'red' } }}
      />
    </Page>
  );
}
