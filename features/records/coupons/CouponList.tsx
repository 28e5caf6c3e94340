import { StyleSheet, View } from 'react-native';
import { tavroRailsApi } from '@/api/rails';
import type { PatientModel } from '@/api/rails/patientModel';
import type { ScreenProps } from '@/app/navigation';
import { resultOf } from '@/app/reply';
import { useAuth } from '@/app/stores/auth';
import { useConsultation } from '@/app/stores/consultation';
import { usePatients } from '@/app/stores/patients';
import { usePages } from '@/app/usePages';
import { useScreenTexts } from '@/i18n/useScreenTexts';
import { PatientDropdown } from '@/ui/members/PatientDropdown';
import { PagedList } from '@/ui/PagedList';
import { Screen } from '@/ui/Screen';
import { ThemedText } from '@/ui/ThemedText';
import { TitleHeader } from '@/ui/TitleHeader';
import { CouponCard } from './CouponCard';
import { couponTexts, titleTexts } from './texts';
import { UsablePlaces } from './UsablePlaces';

const PAGE_SIZE = 100;

/** The coupons of one member of the family. */
export function CouponList({ route }: ScreenProps<'Consultation/CouponList'>) {
  const title = useScreenTexts(titleTexts);
  const { patients } = usePatients().state;
  const chosen = useConsultation().state.patient;
  const patientId = route.params?.patientId ?? chosen?.id;
  const patient = patients.find(({ id }) => id === patientId);
  return (
    <Screen inlineHeader header={<TitleHeader back>{title}</TitleHeader>}>
      {/* One member's coupons never stand under another's name. */}
      {patient && <CouponListBody key={patient.id} patient={patient} />}
    </Screen>
  );
}

function CouponListBody({ patient }: { patient: PatientModel }) {
  const texts = useScreenTexts(couponTexts);
  const { result, ...pages } = useCouponPages(patient.id);
  return (
    <PagedList
      pages={pages}
      renderItem={({ item }) => <CouponCard couponItem={item} />}
      ListHeaderComponent={
        <View style={styles.top}>
          <PatientDropdown
            modal={{
              title: texts.patientTitle,
              description: texts.patientMessage,
              diseaseType: 'CouponList',
            }}
            patient={patient}
          />
          <UsablePlaces label={`${texts.placeUsable} : `} stores={result?.drug_store_coupons} />
          {!!pages.rows?.length && (
            <ThemedText weight="bold" color="red3" align="center">
              {texts.description}
            </ThemedText>
          )}
        </View>
      }
      ListEmptyComponent={result && <ThemedText color="gray2">{texts.descriptionNoData}</ThemedText>}
    />
  );
}

/** Always the whole list, from its start: each further page asks for a longer one. */
function useCouponPages(patientId: number) {
  const { token } = useAuth().state;
  const { rows, ...list } = usePages({ token, patientId }, ['coupon'], async ({ token, patientId }, page) => {
    const size = page * PAGE_SIZE;
    const result = resultOf(await tavroRailsApi.couponList.getCouponList(token, patientId, 1, size));
    return { rows: [result], next_page: result.coupons?.length === size ? page + 1 : 0 };
  });
  const result = rows?.at(-1);
  return { ...list, result, rows: result && (result.coupons ?? []) };
}

const styles = StyleSheet.create({
  top: { gap: 16, paddingVertical: 16 },
});
