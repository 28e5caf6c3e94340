import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { View, type GestureResponderEvent } from 'react-native';
import { touchedViews } from './touchedViews';

/** A dialog may outlast its screen on an iPhone, and has to be closed there. */
const isInDialog = (event: GestureResponderEvent) =>
  touchedViews(event).some(({ nodeName }) => nodeName === 'RN:ModalHostView');

/**
 * Stands around each screen. Phones tell by themselves that another one is open; a busy phone still shows the screen that
 * the app has left, and a touch there would do once more what has led on.
 */
export function ScreenFrame({ children }: { children: ReactNode }): ReactNode {
  const navigation = useNavigation();
  const isLeft = (event: GestureResponderEvent) => !navigation.isFocused() && !isInDialog(event);
  return (
    <View style={{ flex: 1 }} onStartShouldSetResponderCapture={isLeft}>
      {children}
    </View>
  );
}
