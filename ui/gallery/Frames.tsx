import { View } from 'react-native';
import { GradientButton } from '@/ui/GradientButton';
import { HeroPage } from '@/ui/HeroPage';
import { Screen } from '@/ui/Screen';
import { SearchConditionForm } from '@/ui/SearchConditionForm';
import { SearchConditionScroll } from '@/ui/SearchConditionScroll';
import { TextInputField } from '@/ui/TextInputField';
import { ThemedText } from '@/ui/ThemedText';
import { TitleHeader } from '@/ui/TitleHeader';

export function Frames() {
  const help = { icon: 'information', label: 'ヘルプ', onPress: () => {} } as const;
  return (
    <View style={{ flex: 1 }} role="main">
      <Screen
        header={
          <TitleHeader back right={help}>
            パスワード再設定
          </TitleHeader>
        }
      >
        <HeroPage bottomButton="m">
          <TextInputField label="新しいパスワード" secureTextEntry />
          <GradientButton>設定する</GradientButton>
        </HeroPage>
      </Screen>
      <Screen
        header={<TitleHeader back>読み込み中の画面</TitleHeader>}
        inlineHeader
        background="gray6"
        isBusy
      >
        <ThemedText align="center">送信しています</ThemedText>
      </Screen>
      <Screen background="gray6">
        <SearchConditionScroll>
          <SearchConditionForm
            title="病院検索"
            description="検索条件を指定してください。"
            conditionFields={[{ fieldType: 'specialties' }, { fieldType: 'hours' }, { fieldType: 'keyword' }]}
          />
        </SearchConditionScroll>
      </Screen>
    </View>
  );
}
