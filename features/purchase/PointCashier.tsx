import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ConsultationPatient } from '@/app/consultation/consultationPatient';
import { openNested, type ScreenProps } from '@/app/navigation';
import type { Routes } from '@/app/routes';
import { useConsultation } from '@/app/stores/consultation';
import { showAlert } from '@/platform/alert';
import { BottomFixedButton } from '@/ui/BottomFixedButton';
import { GradientButton } from '@/ui/GradientButton';
import { HeroPage } from '@/ui/HeroPage';
import { Loading } from '@/ui/Loading';
import { Screen } from '@/ui/Screen';
import { SectionTitle } from '@/ui/SectionTitle';
import { TitleHeader } from '@/ui/TitleHeader';
import { ChoiceTiles } from './ChoiceTile';
import { DoctorTypeButton } from './DoctorTypeButton';
import { favouriteSurcharge, isPriced, nominationFee, type DoctorChoice, type Order } from './ledger';
import { NominatedDoctorCard } from './NominatedDoctorCard';
import { badgeText } from './PointBadge';
import { PointsLedger } from './PointsLedger';
import { TierButton } from './TierButton';
import { useCheckout } from './useCheckout';
import { useNominatedDoctor } from './useNominatedDoctor';
import { usePrices } from './usePrices';

interface Props extends ScreenProps<'PointCashier'> {
  navigation: { setParams: (params: Routes['PointCashier']) => void };
}

/** The last step of a request to a doctor: who may answer, and what it costs. */
export function PointCashier({ route, navigation }: Props) {
  const { consultationPriceId } = route.params;
  const { state, dispatch } = useConsultation();
  const designatedDoctorId = route.params.designatedDoctorId ?? state.designatedDoctorId;
  const [choice, setChoice] = useState<DoctorChoice>(state.designatedDoctorId ? 'specific' : 'none');
  const { tiers, favouriteCount, ...prices } = usePrices();
  const isMunicipal = useIsMunicipal(state.patient);

  const doctor = useNominatedDoctor(designatedDoctorId, {
    onLoad: () => setChoice('specific'),
    onFail: (text) => {
      // Forgotten, so that the same doctor can be chosen again.
      navigation.setParams({ designatedDoctorId: undefined });
      dispatch({ type: 'UPDATE_DESIGNATED_DOCTOR_ID' });
      showAlert(text);
    },
  });

  const tier = tiers?.find(({ id }) => id === consultationPriceId);
  const order: Order = { choice, isMunicipal, tier, favouriteCount, doctor };
  const { rows, isShort, isSending, failure, handlePurchase } = useCheckout(order);
  const searchDoctor = () => openNested('Doctor', 'SearchCondition', { backTo: route.key });

  function chooseFavourite() {
    if (favouriteCount === 0) showAlert('お気に入りに医師が登録されていません！');
    else setChoice('favorite');
  }

  return (
    <Screen header={<TitleHeader back>医師の条件設定</TitleHeader>}>
      <HeroPage bottomButton="l">
        <SectionTitle>相談タイプ選択</SectionTitle>
        <ChoiceTiles label="相談タイプ選択">
          <DoctorTypeButton
            title="指名なし"
            badge={badgeText(0)}
            selected={choice === 'none'}
            onPress={() => setChoice('none')}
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
            onPress={doctor ? () => setChoice('specific') : searchDoctor}
          />
        </ChoiceTiles>

        {choice === 'specific' && doctor && (
          <View style={styles.nominated}>
            <NominatedDoctorCard doctor={doctor} />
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
                  onPress={() => navigation.setParams({ consultationPriceId: one.id })}
                />
              ))}
            </ChoiceTiles>
          </>
        )}
        <SectionTitle>支払いポイント</SectionTitle>
        <PointsLedger rows={rows} />
      </HeroPage>
      <CheckoutButton
        isShort={isShort}
        isPriced={isPriced(order)}
        isLoading={isSending}
        failure={failure}
        onPress={handlePurchase}
      />
    </Screen>
  );
}

interface ButtonProps {
  isShort: boolean;
  isPriced: boolean;
  isLoading: boolean;
  failure?: string;
  onPress: () => void;
}

function CheckoutButton({ isShort, isPriced: priced, ...button }: ButtonProps) {
  if (isShort) {
    return (
      <BottomFixedButton size="xl" color="green" {...button}>
        ポイントを購入する
      </BottomFixedButton>
    );
  }
  return (
    <BottomFixedButton size="xl" color={priced ? 'red' : 'disabled'} disabled={!priced} {...button}>
      上記の内容で医師に相談する
    </BottomFixedButton>
  );
}

const isPaidByOthers = (patient?: ConsultationPatient) =>
  patient?.company_type === 4 || patient?.super_city_consultation_available === true;

/** Stays true once it was: a sent consultation takes its patient along while the screen closes. */
function useIsMunicipal(patient?: ConsultationPatient) {
  const [isMunicipal, setMunicipal] = useState(() => isPaidByOthers(patient));
  if (!isMunicipal && isPaidByOthers(patient)) setMunicipal(true);
  return isMunicipal;
}

const styles = StyleSheet.create({
  nominated: { gap: 12, marginBottom: 24 },
  other: { alignSelf: 'center' },
});
