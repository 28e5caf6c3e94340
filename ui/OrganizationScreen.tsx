import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import type { BackTarget } from './BackButton';
import { DescriptionText } from './DescriptionText';
import { FloatingHeader } from './FloatingHeader';
import { Screen } from './Screen';
import { ScrollContainer } from './ScrollContainer';
import { SectionTitle } from './SectionTitle';

interface Props {
  title: string;
  description: string;
  back?: BackTarget | false;
  close?: () => void;
  children: ReactNode;
}

/** The frame of the screens that sign in through a company or link the account to one. */
export function OrganizationScreen({ title, description, back = true, close, children }: Props) {
  return (
    <Screen header={<FloatingHeader back={back} close={close} statusBarColor="white" />}>
      <ScrollContainer topHeader={0}>
        <View style={styles.content}>
          <View style={styles.picture} aria-hidden>
            <Image source={require('@/src/assets/images/auth/organization.png')} style={styles.image} />
          </View>
          <SectionTitle hasSquare={false} color="gray2">
            {title}
          </SectionTitle>
          <DescriptionText>{description}</DescriptionText>
          {children}
        </View>
      </ScrollContainer>
    </Screen>
  );
}

const styles = StyleSheet.create({
  content: { padding: 24 },
  picture: { alignItems: 'center', marginBottom: 32 },
  // Narrower phones show it whole.
  image: { width: 375, height: 205, maxWidth: '100%', resizeMode: 'contain' },
});
