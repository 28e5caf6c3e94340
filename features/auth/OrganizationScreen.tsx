import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { DescriptionText } from '@/ui/DescriptionText';
import { SectionTitle } from '@/ui/SectionTitle';
import { AuthScreen } from './AuthScreen';

interface Props {
  title: string;
  description: string;
  children: ReactNode;
}

/** The frame of the sign-in screens for companies. */
export function OrganizationScreen({ title, description, children }: Props) {
  return (
    <AuthScreen>
      <View style={styles.picture} aria-hidden>
        <Image source={require('@/src/assets/images/auth/organization.png')} style={styles.image} />
      </View>
      <SectionTitle hasSquare={false} color="gray2">
        {title}
      </SectionTitle>
      <DescriptionText>{description}</DescriptionText>
      {children}
    </AuthScreen>
  );
}

const styles = StyleSheet.create({
  picture: { alignItems: 'center', marginBottom: 32 },
  // Narrower phones show it whole.
  image: { width: 375, height: 205, maxWidth: '100%', resizeMode: 'contain' },
});
