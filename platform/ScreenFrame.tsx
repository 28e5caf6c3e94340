import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { View, type GestureResponderEvent, type HostInstance } from 'react-native';

/** A dialog may outlast its screen on an iPhone, and has to be closed there. */
function isInDialog(touched: HostInstance) {
  for (let view: HostInstance | null = touched; view; view = view.parentElement as HostInstance | null) {
    if (view.nodeName === 'RN:ModalHostView') return true;
  }
  return false;
}

/**
 * Stands around each screen. Phones tell by themselves that another one is open; a busy phone still shows the screen that
 * the app has left, and a touch there would do once more what has led on.
 */
export function ScreenFrame({ children }: { children: ReactNode }): ReactNode {
  const navigation = useNavigation();
  const isLeft = ({ target }: GestureResponderEvent) =>
    !navigation.isFocused() && !isInDialog(target as unknown as HostInstance);
  return (
    <View style={{ flex: 1 }} onStartShouldSetResponderCapture={isLeft}>
      {children}
    </View>
  );
}
