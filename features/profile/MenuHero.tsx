import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { fullName, type PatientModel } from '@/api/rails/patientModel';
import { withCommas } from '@/app/helpers/numbers';
import { openRoute } from '@/app/navigation';
import { useAuth } from '@/app/stores/auth';
import { usePoints } from '@/app/stores/points';
import { avatarImage } from '@/ui/avatarImage';
import { CardSurface } from '@/ui/CardSurface';
import { Gradient } from '@/ui/Gradient';
import { IconSelector, type IconType } from '@/ui/IconSelector';
import { ShadowAvatar } from '@/ui/ShadowAvatar';
import { primaryTheme } from '@/ui/theme';
import { ThemedText } from '@/ui/ThemedText';
import type { MenuTexts } from './texts';
import { useMembership } from './useMembership';

interface Props {
  owner: PatientModel;
  texts: MenuTexts;
}

/** Whose account it is, with the ways to the membership and the points. */
export function MenuHero({ owner, texts }: Props) {
  const { super_city, isVeltoUser } = useAuth().state;
  const { points } = usePoints().state;
  const openMembership = useMembership();

  const name = (
    <ThemedText color="white" weight="bold" align="center" accessibilityRole="header">
      {fullName(owner)}
    </ThemedText>
  );
  return (
    <Gradient color="primary" style={styles.hero}>
      {isVeltoUser ? (
        <View style={styles.partner}>{name}</View>
      ) : (
        <>
          <View style={styles.portrait}>
            <ShadowAvatar size={80} image={avatarImage(owner.profile_pic)} />
            {super_city && (
              <View style={styles.city}>
                <ThemedText color="white" size="s2" align="center" numberOfLines={1}>
                  {super_city.name}
                </ThemedText>
              </View>
            )}
          </View>
          {name}
        </>
      )}
      {!owner.organization?.company_ipad_user && (
        <View style={styles.tiles}>
          <HeroTile label={texts.txtMemberShipStatus} onPress={openMembership} />
          {!isVeltoUser && (
            <HeroTile
              label={texts.txtOwnedPoint}
              icon="point"
              onPress={() => openRoute('Profile/PointPurchase')}
            >
              {withCommas(points)}
            </HeroTile>
          )}
        </View>
      )}
    </Gradient>
  );
}

interface TileProps {
  label: string;
  icon?: IconType;
  /** The value under the label */
  children?: ReactNode;
  onPress: () => void;
}

function HeroTile({ label, icon, children, onPress }: TileProps) {
  return (
    <CardSurface activeOpacity={0.8} style={styles.tile} onPress={onPress}>
      <View style={styles.label}>
        {icon && <IconSelector type={icon} size={14} color={primaryTheme.color.gray4} />}
        <ThemedText size="s3" color="gray4" align="center" style={styles.labelText}>
          {label}
        </ThemedText>
      </View>
      {children !== undefined && (
        <ThemedText weight="bold" color="gray2">
          {children}
        </ThemedText>
      )}
    </CardSurface>
  );
}

const styles = StyleSheet.create({
  // The body's rounded corners lie over the end of the hero.
  hero: {
    alignItems: 'center',
    gap: 12,
    paddingTop: 100,
    paddingHorizontal: 16,
    paddingBottom: 24 + primaryTheme.cornerRadius.l,
  },
  partner: { height: 120, justifyContent: 'center' },
  portrait: { maxWidth: '100%', alignItems: 'center' },
  city: {
    height: 21,
    minWidth: 80,
    maxWidth: '100%',
    marginTop: -14,
    paddingHorizontal: 17,
    justifyContent: 'center',
    borderRadius: 14,
    backgroundColor: primaryTheme.color.red2,
  },
  tiles: { flexDirection: 'row', alignSelf: 'stretch', gap: 16 },
  tile: { flex: 1, minHeight: 44, alignItems: 'center', justifyContent: 'center', padding: 8 },
  label: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  labelText: { flexShrink: 1 },
});
