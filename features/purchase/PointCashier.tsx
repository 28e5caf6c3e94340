import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { tavroRailsApi } from '@/api/rails';
import type { PatientModel } from '@/api/rails/patientModel';
import type { ConsultationPatient } from '@/app/consultation/consultationPatient';
import { openRoute, type ScreenProps } from '@/app/navigation';
import { resultOf } from '@/app/reply';
import { useAuth } from '@/app/stores/auth';
import { checkoutOf, useConsultation, type DoctorChoice } from '@/app/stores/consultation';
import { usePatients } from '@/app/stores/patients';
import { useLoaded } from '@/app/useLoaded';
import { BottomFixedButton } from '@/ui/BottomFixedButton';
import { GradientButton } from '@/ui/GradientButton';
import { HeroPage } from '@/ui/HeroPage';
import { Loading } from '@/ui/Loading';
import { Screen } from '@/ui/Screen';
import { SectionTitle } from '@/ui/SectionTitle';
import { TitleHeader } from '@/ui/TitleHeader';
import { ChoiceTiles } from './ChoiceTile';
import { DoctorTypeButton } from './DoctorTypeButton';
import { favouriteSurcharge, nominationFee, priceOf, type Order } from './ledger';
import { NominatedDoctorCard } from './NominatedDoctorCard';
import { badgeText } from './PointBadge';
import { PointsLedger } from './PointsLedger';
import { tellNoFavourites } from './texts';
import { TierButton } from './TierButton';
import { useCheckout } from './useCheckout';
import { usePrices } from './usePrices';

/** The last step of a request to a doctor: who may answer, and what it costs. */
export function PointCashier({ route, navigation }: ScreenProps<'Consultation/PointCashier'>) {
  const { token } = useAuth().state;
  const { state, dispatch } = useConsultation();
  const {
    doctorChoice,
    designatedDoctorId,
    consultationPriceId = route.params.consultationPriceId,
  } = checkoutOf(state);
  const { tiers, favouriteCount, ...prices } = usePrices();
  // The last favourite may be gone since.
  const choice = doctorChoice === 'favorite' && favouriteCount === 0 ? 'none' : doctorChoice;
  const isMunicipal = useIsMunicipal(state.patient);
  const { value: doctor, ...doctorLoad } = useLoaded(
    designatedDoctorId || undefined,
    ['consultation'],
    async (id) => resultOf(await tavroRailsApi.doctor.doctorGetDoctor(token, id)),
  );

  // The doctor whom the search has brought back.
  const { designatedDoctorId: found } = route.params;
  useEffect(() => {
    if (!found) return;
    dispatch({ type: 'UPDATE_CHECKOUT', doctorChoice: 'specific', designatedDoctorId: found });
    navigation.setParams({ designatedDoctorId: undefined });
  }, [found, dispatch, navigation]);

  const tier = tiers?.find(({ id }) => id === consultationPriceId);
  const order: Order = { choice, isMunicipal, tier, favouriteCount, doctor };
  const { rows, isShort, canPay, isSending, failure, handlePurchase } = useCheckout(order);
  const choose = (doctorChoice: DoctorChoice) => dispatch({ type: 'UPDATE_CHECKOUT', doctorChoice });
  const searchDoctor = () => openRoute('Doctor/SearchCondition', { backTo: route.key });

  function chooseFavourite() {
    if (favouriteCount === 0) tellNoFavourites();
    else choose('favorite');
  }

  const header = (
    <TitleHeader back member={state.patient}>
      医師の条件設定
    </TitleHeader>
  );
  return (
    <Screen isBusy={isSending} header={header}>
      <HeroPage bottomButton="l">
        <SectionTitle>相談タイプ選択</SectionTitle>
        <ChoiceTiles label="相談タイプ選択">
          <DoctorTypeButton
            title="指名なし"
            badge={badgeText(0)}
            selected={choice === 'none'}
            onPress={() => choose('none')}
          />
          <DoctorTypeButton
            title="お気に入り"
            badge={badgeText(favouriteSurcharge(order))}
            selected={choice === 'favorite'}
            onPress={chooseFavourite}
          />
          <DoctorTypeButton
            title="指名"
            badge={doctor ? '指名中' : badgeText('0', true)}
            selected={choice === 'specific' && nominationFee(doctor) !== undefined}
            hasChevron
            onPress={doctor ? () => choose('specific') : searchDoctor}
          />
        </ChoiceTiles>

        {choice === 'specific' && (
          <View style={styles.nominated}>
            {doctor ? <NominatedDoctorCard doctor={doctor} /> : <Loading {...doctorLoad} />}
            <GradientButton
              size="s2"
              color="gray6"
              shadow={false}
              style={styles.other}
              onPress={searchDoctor}
            >
              別の医師を指名する
            </GradientButton>
          </View>
        )}
        {choice !== 'specific' && !isMunicipal && (
          <>
            <SectionTitle>相談料の条件</SectionTitle>
            {!tiers && <Loading {...prices} />}
            <ChoiceTiles label="相談料の条件">
              {tiers?.map((one) => (
                <TierButton
                  key={one.id}
                  tier={one}
                  selected={one.id === consultationPriceId}
                  onPress={() => dispatch({ type: 'UPDATE_CHECKOUT', consultationPriceId: one.id })}
                />
              ))}
            </ChoiceTiles>
          </>
        )}
        <SectionTitle>支払いポイント</SectionTitle>
        <PointsLedger rows={rows} />
      </HeroPage>
      <CheckoutButton
        price={priceOf(order)}
        isShort={isShort}
        canPay={canPay}
        isLoading={isSending}
        failure={failure}
        onPress={handlePurchase}
      />
    </Screen>
  );
}

interface ButtonProps {
  price: number;
  isShort: boolean;
  canPay: boolean;
  isLoading: boolean;
  failure?: string;
  onPress: () => void;
}

function CheckoutButton({ price, isShort, canPay, ...button }: ButtonProps) {
  // Two buttons, by their keys: a second touch at the first one doesn't press the other.
  if (isShort) {
    return (
      <BottomFixedButton key="buy" size="xl" color="green" {...button}>
        ポイントを購入する
      </BottomFixedButton>
    );
  }
  return (
    <BottomFixedButton key="pay" size="xl" color={canPay ? 'red' : 'disabled'} disabled={!canPay} {...button}>
      {/* With large letters the bill is out of sight. */}
      {`上記の内容で医師に相談する${price > 0 ? `（${price}pt）` : ''}`}
    </BottomFixedButton>
  );
}

const isPaidByOthers = (patient?: PatientModel) =>
  patient?.company_type === 4 || patient?.super_city_consultation_available === true;

/** By the account's latest record of the member: free hours begin and end while the app is open. */
function useIsMunicipal(patient?: ConsultationPatient) {
  const { patients } = usePatients().state;
  return isPaidByOthers(patients.find(({ id }) => id === patient?.id) ?? patient);
}

const styles = StyleSheet.create({
  nominated: { gap: 12, marginBottom: 24 },
  other: { alignSelf: 'center' },
});
