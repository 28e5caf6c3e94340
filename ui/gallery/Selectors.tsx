import { useRoute } from '@react-navigation/native';
import type { SelectorItem } from '@/app/selectorItem';
import { FieldLabel } from '@/ui/FieldLabel';
import { SelectorField } from '@/ui/SelectorField';
import { Page } from './Page';
import { Sample } from './Sample';

const items = ['かぜ', 'ぜんそく', 'アレルギー'].map((label, index) => ({ label, value: String(index) }));

export function Selectors() {
  const answers = (useRoute().params ?? {}) as {
    birthday?: string;
    hour?: string;
    illness?: SelectorItem[];
    illnesses?: SelectorItem[];
    wheel?: SelectorItem[];
  };
  return (
    <Page>
      <Sample name="FieldLabel">
        <FieldLabel showRedRequirement>お名前</FieldLabel>
        <FieldLabel trailingIcon="information">保険証の記号・番号</FieldLabel>
      </Sample>
      <Sample name="SelectorField: each opens its picker">
        <SelectorField
          label="生年月日"
          mode="date"
          paramKey="birthday"
          placeholder="選択してください"
          value={answers.birthday}
        />
        <SelectorField label="受診日時" mode="datetime" paramKey="hour" value={answers.hour} />
        <SelectorField label="病名" mode="single" paramKey="illness" items={items} value={answers.illness} />
        <SelectorField
          label="既往歴"
          labelInline
          mode="multiple"
          paramKey="illnesses"
          items={items}
          value={answers.illnesses ?? items}
        />
        <SelectorField label="症状" mode="picker" paramKey="wheel" items={items} value={answers.wheel} />
        <SelectorField label="職業" disabled value={[{ label: '会社員', value: '1' }]} />
        <SelectorField label="学校" mode="schoolQr" placeholder="学校を登録してください" />
      </Sample>
    </Page>
  );
}
