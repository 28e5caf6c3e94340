import { Component } from 'react';
import { Animated, View, type ViewProps } from 'react-native';

interface Props extends ViewProps {
  /** 0 for a screen that others cover */
  activityState?: number;
}

// The phones' library takes a covered screen out of the layout. A browser then measures all of its parts anew, while the
// next screen waits and once more when it is back. A browser's build takes this file in its place.
const covered = (
  CSS.supports('content-visibility', 'hidden') ? { contentVisibility: 'hidden' } : { display: 'none' }
) as ViewProps['style'];

class CardView extends Component<Props> {
  render() {
    const { activityState, style, ...rest } = this.props;
    return <View {...rest} style={[style, activityState === 0 && covered]} />;
  }
}

export const Screen = Animated.createAnimatedComponent(CardView);
export const ScreenContainer = View;
