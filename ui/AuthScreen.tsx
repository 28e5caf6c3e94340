import type { ReactNode } from 'react';
import { View } from 'react-native';
import { AuthScreenHeader, type AuthScreenHeaderProps } from './AuthScreenHeader';
import type { BackTarget } from './BackButton';
import { FloatingHeader } from './FloatingHeader';
import { Screen } from './Screen';
import { ScrollContainer } from './ScrollContainer';

interface Props {
  /** Absent for a screen that begins with something else */
  head?: AuthScreenHeaderProps;
  /** Room around the content, px */
  padding?: 24 | 32;
  back?: BackTarget;
  children?: ReactNode;
}

/** The frame of the sign-in screens: the way back, what the screen asks for, then its fields and buttons. */
export function AuthScreen({ head, padding = 24, back = true, children }: Props) {
  return (
    <Screen header={<FloatingHeader back={back} statusBarColor="white" />}>
      <ScrollContainer topHeader={0}>
        <View style={{ padding }}>
          {head && <AuthScreenHeader {...head} />}
          {children}
        </View>
      </ScrollContainer>
    </Screen>
  );
}
