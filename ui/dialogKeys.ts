import { goBack } from '@/app/navigation';

/** For a card over the dimmed screen: in a browser a dialog closes at this key. */
export const dialogKeys: object = {
  onKeyDown: ({ key }: { key: string }) => key === 'Escape' && goBack(),
};
