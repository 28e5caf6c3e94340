import { createStore } from './createStore';

export interface FavoriteMark {
  isFavorite: boolean;
  /** How many people have the doctor among their favourites */
  count: number;
}

/** The marks that were changed here, by the doctors' ids: the cards that show one of them were loaded before. */
export type FavoriteState = Readonly<Record<number, FavoriteMark>>;

export type FavoriteAction = FavoriteMark & {
  id: number;
  /** From a list that was just loaded: it corrects a mark that is here, and adds none. */
  isLoaded?: boolean;
};

export const { Provider: FavoriteProvider, useStore: useFavorites } = createStore<
  FavoriteState,
  FavoriteAction
>((state, { id, isLoaded, ...mark }) => (isLoaded && !state[id] ? state : { ...state, [id]: mark }), {});
