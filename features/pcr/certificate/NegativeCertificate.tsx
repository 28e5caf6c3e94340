import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { tavroRailsApi } from '@/api/rails';
import type { TestCertification } from '@/api/rails/checkPCR';
import { inJapan } from '@/app/helpers/japanTime';
import { localeDate } from '@/app/helpers/localeDates';
import { goBack, openRoute, type ScreenProps } from '@/app/navigation';
import { Refusal, resultOf } from '@/app/reply';
import { useAuth } from '@/app/stores/auth';
import { useLoaded } from '@/app/useLoaded';
import { IMLocalized } from '@/i18n/IMLocalized';
import { AppLogo } from '@/ui/AppLogo';
import { GridCell } from '@/ui/GridCell';
import { MapPinIcon } from '@/ui/icons/MapPinIcon';
import { NoteIcon } from '@/ui/icons/NoteIcon';
import { Loading } from '@/ui/Loading';
import { QrCode } from '@/ui/QrCode';
import { Screen } from '@/ui/Screen';
import { ScrollContainer } from '@/ui/ScrollContainer';
import { primaryTheme } from '@/ui/theme';
import { ThemedText } from '@/ui/ThemedText';
import { TitleHeader } from '@/ui/TitleHeader';
import { Touchable } from '@/ui/Touchable';
import { ElapsedTime } from './ElapsedTime';
import { Perforation } from './Perforation';
import { TestTubeIcon } from './TestTubeIcon';

/** The proof of a negative result, to be shown at a counter. */
export function NegativeCertificate({ route: { params } }: ScreenProps<'PCRCheck/NegativeCertificate'>) {
  const { token } = useAuth().state;
  const { value: certificate, ...loading } = useLoaded(params.test_record_id, [], async (id) => {
    const reply = await tavroRailsApi.checkPCR.getCertificateTestByRecordId(token, id);
    const { test_certification } = resultOf(reply);
    if (!test_certification) throw new Refusal(reply.data.message);
    return test_certification;
  });
  return (
    <Screen
      background="gray6"
      header={
        <TitleHeader right={{ icon: 'multiply', label: IMLocalized('txt_close'), onPress: goBack }}>
          {IMLocalized('txt_negative_certificate_title')}
        </TitleHeader>
      }
    >
      <ScrollContainer>
        <GridCell>{certificate ? <Ticket {...certificate} /> : <Loading {...loading} />}</GridCell>
      </ScrollContainer>
    </Screen>
  );
}

function Ticket(certificate: TestCertification) {
  const { cerf_pdf, passport_number, created_at, test_doctor_name } = certificate;
  return (
    <View style={styles.ticket}>
      <View style={styles.logo}>
        <AppLogo typo width={89} height={15} />
      </View>
      <ThemedText size="l5" weight="bold" color="white" align="center" lineHeight={40} style={styles.result}>
        {IMLocalized('txt_negative_certificate_covid_19')}
      </ThemedText>
      {!!created_at && <ElapsedTime since={created_at} />}
      <Perforation />
      <Fact label={IMLocalized('txt_negative_certificate_name')}>
        {[certificate.last_name, certificate.first_name].join(' ')}
      </Fact>
      <Fact label={IMLocalized('txt_negative_certificate_birth_day')}>
        {localeDate(certificate.date_of_birth)}
      </Fact>
      {!!passport_number && (
        <>
          <Fact label={IMLocalized('txt_negative_certificate_id_type')}>
            {IMLocalized('txt_negative_certificate_passport')}
          </Fact>
          <Fact label={IMLocalized('txt_negative_certificate_id_number')}>{passport_number}</Fact>
        </>
      )}
      {!!cerf_pdf && (
        <View style={styles.code}>
          <QrCode value={cerf_pdf} size={136} label={IMLocalized('txt_negative_certificate_title')} />
        </View>
      )}
      <Touchable
        onPress={() => openRoute('PCRCheck/CertificatePDF', { certPdfLink: cerf_pdf })}
        style={styles.document}
      >
        <ThemedText size="m1" color="white" underline lineHeight={18}>
          {IMLocalized('txt_negative_certificate_show')}
        </ThemedText>
        <NoteIcon size={17} color="white" />
      </Touchable>
      <Perforation />
      <ThemedText size="m1" color="white">
        {IMLocalized('txt_negative_certificate_inspect_detail')}
      </ThemedText>
      <Detail
        icon={<TestTubeIcon size={18} color="white" />}
        title={IMLocalized('txt_negative_certificate_type_test') + (certificate.test_type_name ?? '')}
      >
        {created_at ? inJapan(created_at).format('YYYY年MM月DD日 aHH時mm分') : ''}
      </Detail>
      <Detail
        icon={<MapPinIcon size={18} color="white" />}
        title={IMLocalized('txt_negative_certificate_agency') + (certificate.test_hospital_name ?? '')}
      >
        {[
          test_doctor_name && `${IMLocalized('txt_negative_certificate_doctor')} ${test_doctor_name}`,
          certificate.test_hospital_code,
          certificate.test_hospital_address,
          certificate.test_hospital_phone_number,
        ]
          .filter(Boolean)
          .join('\n')}
      </Detail>
    </View>
  );
}

function Fact({ label, children }: { label: string; children: string }) {
  return (
    <View>
      <ThemedText size="m1" color="white" lineHeight={24}>
        {label}
      </ThemedText>
      <ThemedText weight="bold" color="white" lineHeight={24}>
        {children}
      </ThemedText>
    </View>
  );
}

function Detail({ icon, title, children }: { icon: ReactNode; title: string; children: string }) {
  return (
    <View style={styles.detail}>
      {icon}
      <View style={styles.detailText}>
        <ThemedText weight="bold" color="white" lineHeight={23}>
          {title}
        </ThemedText>
        <ThemedText size="m1" color="white" lineHeight={18}>
          {children}
        </ThemedText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  ticket: {
    gap: 24,
    padding: 24,
    borderRadius: primaryTheme.cornerRadius.l,
    backgroundColor: primaryTheme.color.blueDark,
    overflow: 'hidden',
  },
  // The mark's own colours don't show on blue.
  logo: { alignSelf: 'flex-start', padding: 6, borderRadius: 6, backgroundColor: '#fff' },
  result: { marginVertical: 8 },
  code: { alignSelf: 'center', padding: 12, borderRadius: 12, backgroundColor: '#fff' },
  document: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    gap: 4,
    minHeight: 44,
    marginVertical: -15,
  },
  detail: { flexDirection: 'row', gap: 8 },
  detailText: { flex: 1 },
});
