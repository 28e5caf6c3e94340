import { StyleSheet } from 'react-native';
import { FuriText } from '@/ui/FuriText';
import { Gradient, gradientPresets, type GradientPreset } from '@/ui/Gradient';
import { SectionTitle } from '@/ui/SectionTitle';
import { ThemedText } from '@/ui/ThemedText';
import { Page } from './Page';
import { Sample } from './Sample';

export function Texts() {
  return (
    <Page>
      <Sample name="ThemedText: weights">
        <ThemedText>標準の文字 Regular 123</ThemedText>
        <ThemedText weight="medium">中太の文字 Medium 123</ThemedText>
        <ThemedText weight="bold">太い文字 Bold 123</ThemedText>
        <ThemedText weight="black">極太の文字 Black 123</ThemedText>
      </Sample>
      <Sample name="ThemedText: sizes and colours">
        <ThemedText size="l1" color="gray2">
          お医者さんに相談
        </ThemedText>
        <ThemedText size="m1" color="primary" underline>
          利用規約を読む
        </ThemedText>
        <ThemedText size="s3" align="right">
          2026年12月25日
        </ThemedText>
      </Sample>
      <Sample name="FuriText: readings over kanji, once they are known">
        <FuriText text="今日の体温を入力してください。" size="m1" />
      </Sample>
      <Sample name="SectionTitle: with and without its marker">
        <SectionTitle>健康記録</SectionTitle>
        <SectionTitle hasSquare={false} size="m3">
          最近の相談
        </SectionTitle>
      </Sample>
      <Sample name="Gradient" row>
        {(Object.keys(gradientPresets) as GradientPreset[]).map((color) => (
          <Gradient key={color} color={color} style={styles.swatch}>
            <ThemedText size="s2" color="black">
              {color}
            </ThemedText>
          </Gradient>
        ))}
      </Sample>
    </Page>
  );
}

const styles = StyleSheet.create({
  swatch: { width: 82, height: 44, borderRadius: 8, alignItems: 'center', justifyContent: 'center' },
});
