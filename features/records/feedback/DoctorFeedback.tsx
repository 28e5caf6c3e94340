import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { goBack, openRoute, type ScreenProps } from '@/app/navigation';
import { CardSurface } from '@/ui/CardSurface';
import { FavoriteButton } from '@/ui/FavoriteButton';
import { FloatingHeader } from '@/ui/FloatingHeader';
import { GradientButton } from '@/ui/GradientButton';
import { HeroPage } from '@/ui/HeroPage';
import { Screen } from '@/ui/Screen';
import { ThemedText } from '@/ui/ThemedText';
import { useFavorite } from '@/ui/useFavorite';
import { DoctorName } from './DoctorName';
import { FeedbackForm } from './FeedbackForm';

/** The doctor who answered a consultation, and the form that rates them. */
export function DoctorFeedback({ route }: ScreenProps<'MedicalRecord/DoctorFeedback'>) {
  const { consultationId, doctor, is_fev, isForFeedback } = route.params;
  const [isRating, setRating] = useState(isForFeedback === true);
  return (
    <Screen header={<FloatingHeader back statusBarColor="transparent" />}>
      <HeroPage>
        {isRating && doctor && <Heart doctor={doctor} isFavorite={is_fev} />}
        <DoctorName doctor={doctor} isRaised={isRating} />
        <View style={styles.body}>
          {isRating ? (
            <FeedbackForm consultationId={consultationId} doctorId={doctor?.id} />
          ) : (
            <>
              <Option
                onPress={() => doctor && openRoute('Doctor/Profile', { id: doctor.id, backTo: route.key })}
              >
                医師の詳細をみる
              </Option>
              <Option onPress={() => setRating(true)}>医師へのフィードバックをする</Option>
            </>
          )}
          <GradientButton size="l" color="white" onPress={goBack}>
            前の画面に戻る
          </GradientButton>
        </View>
      </HeroPage>
    </Screen>
  );
}

const Option = ({ children, onPress }: { children: string; onPress: () => void }) => (
  <CardSurface onPress={onPress} style={styles.option}>
    <ThemedText weight="bold" color="gray2" align="center">
      {children}
    </ThemedText>
  </CardSurface>
);

interface HeartProps {
  doctor: Parameters<typeof useFavorite>[0];
  isFavorite?: boolean;
}

const Heart = ({ doctor, isFavorite }: HeartProps) => (
  <FavoriteButton favorite={useFavorite(doctor, isFavorite)} style={styles.heart} />
);

const styles = StyleSheet.create({
  body: { gap: 16 },
  option: { padding: 16, boxShadow: '0 1px 8px rgba(0, 0, 0, 0.15)' },
  heart: { position: 'absolute', zIndex: 1, top: 16, end: 16 },
});
