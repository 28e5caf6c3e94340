import type { TouchableOpacityProps } from 'react-native';
import { IMLocalized } from '@/i18n/IMLocalized';
import { FavoriteIcon } from './icons/FavoriteIcon';
import { HeartIcon } from './icons/HeartIcon';
import { ThemedText } from './ThemedText';
import { Touchable } from './Touchable';
import type { useFavorite } from './useFavorite';

interface Props extends Pick<TouchableOpacityProps, 'style'> {
  favorite: ReturnType<typeof useFavorite>;
  /** Of the doctor, where the screen shows several */
  name?: string;
  /** Of the heart, px */
  size?: number;
}

/** The heart that makes a doctor a favourite, over how many have done so. */
export const FavoriteButton = ({ favorite, name = '', size = 32, style }: Props) => {
  const { isFavorite, count, toggle } = favorite;
  return (
    <Touchable
      accessibilityRole="switch"
      aria-label={`${IMLocalized('txt_favorite')} ${name}`.trim()}
      aria-checked={isFavorite === true}
      disabled={isFavorite === undefined}
      onPress={toggle}
      style={[{ minWidth: 44, alignItems: 'center' }, style]}
    >
      {isFavorite ? <FavoriteIcon size={size} color="#eb5757" /> : <HeartIcon size={size} color="#bdbdbd" />}
      <ThemedText size={size < 20 ? 's1' : 's3'} color={isFavorite ? 'red' : 'gray4'}>
        {count}
      </ThemedText>
    </Touchable>
  );
};
