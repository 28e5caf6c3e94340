import { useState } from 'react';
import { Image, type ImageStyle } from 'react-native';
import type { FadeInImage as OnPhones } from './FadeInImage';

// The browser fades by itself; an animation of react-native-web would draw the picture anew for each frame.
const fading = { transitionProperty: 'opacity', transitionDuration: '500ms' } as ImageStyle;

export const FadeInImage: typeof OnPhones = ({ style, onLoad, ...imageProps }) => {
  const [isLoaded, setLoaded] = useState(false);
  return (
    <Image
      {...imageProps}
      onLoad={(event) => {
        setLoaded(true);
        onLoad?.(event);
      }}
      style={[fading, { opacity: isLoaded ? 1 : 0 }, style]}
    />
  );
};
