import { useState } from 'react';
import { Animated, Platform, type ImageProps } from 'react-native';

/** A picture that appears gently once it has loaded. */
export function FadeInImage({ style, onLoad, ...imageProps }: ImageProps) {
  const [opacity] = useState(() => new Animated.Value(0));
  return (
    <Animated.Image
      {...imageProps}
      // Else Android keeps 12 MB of a photo in memory for the smallest face.
      resizeMethod="resize"
      onLoad={(event) => {
        opacity.setValue(0);
        Animated.timing(opacity, {
          toValue: 1,
          duration: 500,
          useNativeDriver: Platform.OS !== 'web',
        }).start();
        onLoad?.(event);
      }}
      style={[{ opacity }, style]}
    />
  );
}
