import { openTarget } from '@/app/navigation';
import { openPage } from '@/app/openPage';
import { PictureCard, type PictureCardProps } from './PictureCard';
import type { Flow } from './useStartFlow';

/** Opens a screen or a page, no more. */
export const LinkCard = ({ goTo, ...card }: PictureCardProps & Pick<Flow, 'goTo'>) => (
  <PictureCard
    {...card}
    titleSize="l1"
    onPress={() => (typeof goTo === 'string' ? void openPage(goTo) : openTarget(goTo))}
  />
);
