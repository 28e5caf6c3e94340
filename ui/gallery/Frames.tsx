import { View } from 'react-native';
import { GradientButton } from '@/ui/GradientButton';
import { HeroPage } from '@/ui/HeroPage';
import { TextInputField } from '@/ui/TextInputField';
import { TitleHeader } from '@/ui/TitleHeader';

export function Frames() {
  return (
    <View style={{ flex: 1 }} role="main">
      <TitleHeader back right={{ icon: 'information', label: 'ヘルプ', onPress: () => {} }}>
        パスワード再設定
      </TitleHeader>
      <HeroPage bottomButton="m">
        <TextInputField label="新しいパスワード" secureTextEntry />
        <GradientButton>設定する</GradientButton>
      </HeroPage>
    </View>
  );
}
