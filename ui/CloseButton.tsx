import { IMLocalized } from '@/i18n/IMLocalized';
import { CloseIcon } from '@/ui/icons/CloseIcon';
import { RoundIconButton } from './RoundIconButton';

export function CloseButton({ onPress, iconSize = 24 }: { onPress: () => void; iconSize?: number }) {
  return (
    <RoundIconButton label={IMLocalized('txt_close')} onPress={onPress}>
      <CloseIcon color="gradient" size={iconSize} />
    </RoundIconButton>
  );
}
