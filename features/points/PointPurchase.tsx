import { StyleSheet, View } from 'react-native';
import { withCommas } from '@/app/helpers/numbers';
import { openRoute, returnToRoute } from '@/app/navigation';
import { usePoints } from '@/app/stores/points';
import { IMLocalized } from '@/i18n/IMLocalized';
import { useScreenTexts } from '@/i18n/useScreenTexts';
import { purchases } from '@/platform/purchases';
import { Divider } from '@/ui/Divider';
import { FloatingHeader } from '@/ui/FloatingHeader';
import { Gradient } from '@/ui/Gradient';
import { GradientButton } from '@/ui/GradientButton';
import { HeroPage } from '@/ui/HeroPage';
import { PointIcon } from '@/ui/icons/PointIcon';
import { Loading } from '@/ui/Loading';
import { PressableRow } from '@/ui/PressableRow';
import { Screen } from '@/ui/Screen';
import { Spinner } from '@/ui/Spinner';
import { ThemedText } from '@/ui/ThemedText';
import { priceOf } from './products';
import { saleTexts } from './texts';
import { usePointSale } from './usePointSale';

/** Buys points on the way to a consultation that costs more than there are. */
export const PointPurchase = () => <PointSale isProfile={false} />;

/** The balance as the profile shows it, with the way to its history. */
export const ProfilePointPurchase = () => <PointSale isProfile />;

function PointSale({ isProfile }: { isProfile: boolean }) {
  const { points } = usePoints().state;
  const texts = useScreenTexts(saleTexts);
  return (
    <Screen header={<FloatingHeader back statusBarColor="transparent" />}>
      <HeroPage hero={<Balance points={points} isProfile={isProfile} />}>
        {purchases.hasStore ? (
          // No doctor has been asked yet.
          <Packages whenBought={isProfile ? undefined : () => returnToRoute('Consultation/PointCashier')} />
        ) : (
          <ThemedText color="gray2" align="center" style={styles.notice}>
            {texts.soldInApp}
          </ThemedText>
        )}
      </HeroPage>
    </Screen>
  );
}

function Packages({ whenBought }: { whenBought?: () => void }) {
  const { onSale, busyId, handlePurchase, ...loading } = usePointSale(whenBought);
  return (
    <>
      {!onSale && <Loading {...loading} />}
      {onSale?.map((pack) => (
        <View key={pack.id}>
          <PressableRow narrow onPress={() => handlePurchase(pack)}>
            <View style={styles.row}>
              <ThemedText weight="bold" color="gray2" style={styles.pack}>
                {pack.point}ポイント追加
              </ThemedText>
              <Gradient color="primary" style={styles.price}>
                {pack.id === busyId ? (
                  <Spinner size="small" color="#fff" />
                ) : (
                  <ThemedText weight="bold" color="white">
                    ￥{withCommas(priceOf(pack))}
                  </ThemedText>
                )}
              </Gradient>
            </View>
          </PressableRow>
          <Divider />
        </View>
      ))}
    </>
  );
}

function Balance({ points, isProfile }: { points: number; isProfile: boolean }) {
  return (
    <Gradient color="primary" style={styles.hero}>
      <View style={styles.label}>
        <PointIcon size={24} color="white" />
        <ThemedText color="white" weight="bold" accessibilityRole="header">
          {IMLocalized('txt_ownedPoints')}
        </ThemedText>
      </View>
      <ThemedText color="white" weight="bold" size="l6">
        {withCommas(points)}
      </ThemedText>
      {isProfile && (
        <GradientButton
          size="s2"
          weight="normal"
          color="whiteOpacity"
          onPress={() => openRoute('Profile/PointHistory')}
        >
          {IMLocalized('txt_historyPoint')}
        </GradientButton>
      )}
      <View style={styles.links}>
        <DocumentLink text={IMLocalized('txt_fundLaw')} pageType="fundsSettlement" />
        <DocumentLink text={IMLocalized('txt_fundSettelment')} pageType="commercial" />
      </View>
      {!isProfile && (
        <ThemedText color="white" size="s3" align="center">
          {IMLocalized('txt_referencePiont')}
        </ThemedText>
      )}
    </Gradient>
  );
}

function DocumentLink({ text, pageType }: { text: string; pageType: 'fundsSettlement' | 'commercial' }) {
  return (
    <ThemedText
      color="white"
      size="s3"
      underline
      align="center"
      style={styles.link}
      onPress={() => openRoute('DocumentModal', { pageType })}
    >
      {text}
    </ThemedText>
  );
}

const styles = StyleSheet.create({
  // The body's rounded corners lie over the end of the hero.
  hero: { alignItems: 'center', gap: 12, paddingTop: 80, paddingHorizontal: 16, paddingBottom: 48 },
  label: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  links: { flexDirection: 'row', justifyContent: 'center' },
  link: { flexShrink: 1, paddingVertical: 13, paddingHorizontal: 12 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  // On a phone no text gives way by itself, and large letters would push the price out of sight.
  pack: { flexShrink: 1 },
  notice: { padding: 24 },
  price: { minWidth: 96, paddingVertical: 4, paddingHorizontal: 16, borderRadius: 20, alignItems: 'center' },
});
