import { BackButton } from '@/ui/BackButton';
import {
  buttonColorMap,
  buttonSizeMap,
  GradientButton,
  type ButtonColor,
  type ButtonSize,
} from '@/ui/GradientButton';
import { RotateIcon } from '@/ui/icons/RotateIcon';
import { RoundIconButton } from '@/ui/RoundIconButton';
import { Page } from './Page';
import { Sample } from './Sample';

export function Buttons() {
  return (
    <Page>
      <Sample name="GradientButton: sizes" ground="#f2f2f2">
        {(Object.keys(buttonSizeMap) as ButtonSize[]).map((size) => (
          <GradientButton key={size} size={size} icon="comments">{`医師に相談する ${size}`}</GradientButton>
        ))}
      </Sample>
      <Sample name="GradientButton: colours" row ground="#e0e0e0">
        {(Object.keys(buttonColorMap) as ButtonColor[]).map((color) => (
          <GradientButton key={color} size="l" color={color}>
            {color}
          </GradientButton>
        ))}
      </Sample>
      <Sample name="GradientButton: loading, disabled, with a long label">
        <GradientButton size="l" isLoading>
          送信する
        </GradientButton>
        <GradientButton size="l" color="disabled" disabled>
          送信する
        </GradientButton>
        <GradientButton size="xl" color="white" align="center" lineHeight={22}>
          利用規約とプライバシーポリシーに同意して登録へ進む
        </GradientButton>
      </Sample>
      <Sample name="Round buttons" row>
        <BackButton to={true} />
        <RoundIconButton label="更新">
          <RotateIcon color="gradient" size={20} />
        </RoundIconButton>
      </Sample>
    </Page>
  );
}
