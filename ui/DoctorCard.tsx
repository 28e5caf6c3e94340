import { StyleSheet, View } from 'react-native';
import type { DoctorSummary } from '@/api/rails/doctors';
import { fullName } from '@/api/rails/patientModel';
import { joinWithin } from '@/app/helpers/joinWithin';
import { openRoute } from '@/app/navigation';
import { IMLocalized } from '@/i18n/IMLocalized';
import { FavoriteButton } from '@/ui/FavoriteButton';
import { StarIcon } from '@/ui/icons/StarIcon';
import { avatarImage } from './avatarImage';
import { CardSurface } from './CardSurface';
import { ShadowAvatar } from './ShadowAvatar';
import { primaryTheme } from './theme';
import { ThemedText } from './ThemedText';
import { useFavorite } from './useFavorite';

interface Props {
  content: DoctorSummary;
  /** In place of opening the doctor's profile */
  onPress?: () => void;
  /** The place in a ranked list, from 0 */
  index?: number;
}

/** The specialties on one line of about `limit` characters. */
export const makeSpecialtySubtitle = (specialties?: readonly { name: string }[] | null, limit = 10) =>
  joinWithin(
    (specialties ?? []).map(({ name }) => name),
    limit,
  );

/** Two stand side by side: with larger letters one number would run into the next. */
const figure = { weight: 'bold', color: 'primary', maxFontSizeMultiplier: 1.3 } as const;

/** A doctor in the lists of doctors, with the heart that makes them a favourite. */
export function DoctorCard({ content, onPress, index }: Props) {
  const { id, profile_image, specialities, ratting_new, patient_count } = content;
  const favorite = useFavorite(content);
  const name = fullName(content);
  return (
    <View>
      <CardSurface
        style={styles.card}
        onPress={onPress ?? (() => openRoute('Doctor/Profile', { id, isFavorite: favorite.isFavorite }))}
      >
        {index !== undefined && (
          <View style={styles.rank}>
            <ThemedText color="white" size="s3">
              {index + 1}位
            </ThemedText>
          </View>
        )}
        <ShadowAvatar size={90} image={avatarImage(profile_image)} />
        <ThemedText style={styles.name} weight="bold" color="gray2" numberOfLines={1}>
          {name}
        </ThemedText>
        <ThemedText style={styles.specialties} weight="bold" size="s3" color="gray4">
          {makeSpecialtySubtitle(specialities)}
        </ThemedText>
        <View style={styles.figures}>
          <View style={styles.half}>
            <FigureLabel text={IMLocalized('txt_evaluation')} />
            <View style={styles.figure}>
              <StarIcon size={10} color="gradient" />
              <ThemedText {...figure}>{ratting_new}</ThemedText>
            </View>
          </View>
          <View style={[styles.half, styles.divided]}>
            <FigureLabel text={IMLocalized('txt_no_of_Consulation')} />
            <View style={styles.figure}>
              <ThemedText {...figure}>{patient_count}</ThemedText>
              <ThemedText {...figure} size="s2">
                {IMLocalized('txt_case')}
              </ThemedText>
            </View>
          </View>
        </View>
      </CardSurface>
      <FavoriteButton favorite={favorite} name={name} size={18} style={styles.favorite} />
    </View>
  );
}

const FigureLabel = ({ text }: { text: string }) => (
  <ThemedText weight="bold" size="s2" color="gray4" align="center" style={styles.label}>
    {text}
  </ThemedText>
);

const styles = StyleSheet.create({
  card: {
    width: '100%',
    alignItems: 'center',
    paddingTop: 20,
    paddingBottom: 10,
    boxShadow: '0 3px 3px rgba(0, 0, 0, 0.3)',
  },
  rank: {
    position: 'absolute',
    top: 10,
    start: 5,
    height: 22,
    paddingHorizontal: 8,
    justifyContent: 'center',
    borderRadius: 13,
    backgroundColor: '#54a1c5',
  },
  // Beside the card in the tree: a button inside a button is none to a screen reader.
  favorite: {
    position: 'absolute',
    zIndex: 1,
    top: 0,
    end: 0,
    paddingTop: 10,
    paddingEnd: 10,
    paddingStart: 32,
    paddingBottom: 16,
    alignItems: 'center',
  },
  name: { maxWidth: '100%', paddingHorizontal: 8, marginTop: 8, marginBottom: 10 },
  specialties: { marginBottom: 7 },
  figures: { flexDirection: 'row', alignSelf: 'stretch' },
  label: { flexGrow: 1 },
  half: { flex: 1, alignItems: 'center' },
  divided: { borderStartWidth: 1, borderStartColor: primaryTheme.color.gray5 },
  figure: { flexDirection: 'row', alignItems: 'center', gap: 2, marginTop: 6 },
});
