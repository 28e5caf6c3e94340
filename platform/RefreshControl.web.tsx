import { useRef } from 'react';
import { ActivityIndicator, View, type GestureResponderEvent, type RefreshControlProps } from 'react-native';

/** How far a finger pulls before the content is loaded anew, px */
const pull = 80;

/** The control of react-native-web does nothing: in a browser a pull would load the whole page anew. */
export function RefreshControl({ refreshing, onRefresh, style, children }: RefreshControlProps) {
  const from = useRef<number>(undefined);
  return (
    <View
      style={[style, { overscrollBehavior: 'contain' } as object]}
      onTouchStart={(event: GestureResponderEvent) => {
        from.current = isAtTop(event) ? touched(event) : undefined;
      }}
      onTouchEnd={(event: GestureResponderEvent) => {
        if (from.current !== undefined && touched(event) - from.current > pull) void onRefresh?.();
      }}
    >
      {children}
      {refreshing && <ActivityIndicator style={{ position: 'absolute', top: 16, alignSelf: 'center' }} />}
    </View>
  );
}

const touched = ({ nativeEvent }: GestureResponderEvent) => nativeEvent.changedTouches[0]!.pageY;

function isAtTop({ target, currentTarget }: GestureResponderEvent) {
  const root = currentTarget as unknown as Element;
  for (
    let element = target as unknown as Element | null;
    element && element !== root;
    element = element.parentElement
  )
    if (element.scrollTop > 0) return false;
  return true;
}
