import { PictureCard, type PictureCardProps } from './PictureCard';
import { useStartFlow, type Flow } from './useStartFlow';

/** Starts a flow for one of the account's members. */
export const HomeCard = ({ goTo, diseaseList, ...card }: PictureCardProps & Flow) => (
  <PictureCard {...card} onPress={useStartFlow({ goTo, diseaseList, title: card.title })} />
);
