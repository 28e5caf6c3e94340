import { goBack, openRoute } from '@/app/navigation';
import type { PlainRoute } from '@/app/routes';
import { IMLocalized } from '@/i18n/IMLocalized';
import { BackArrowIcon } from '@/ui/icons/BackArrowIcon';
import { RoundIconButton } from './RoundIconButton';

/** Back by one screen, to a route by its name, or whatever the function does. */
export type BackTarget = true | PlainRoute | (() => void);

function followBack(target: BackTarget) {
  if (target === true) goBack();
  else if (typeof target === 'function') target();
  else openRoute(target);
}

interface Props {
  to: BackTarget;
  iconSize?: number;
  shadow?: boolean;
}

export function BackButton({ to, iconSize = 24, shadow }: Props) {
  return (
    <RoundIconButton
      label={IMLocalized('txt_consultation_back')}
      onPress={() => followBack(to)}
      shadow={shadow}
      // Who goes back through several screens touches them fast.
      testID="back"
    >
      <BackArrowIcon color="gradient" size={iconSize} />
    </RoundIconButton>
  );
}
