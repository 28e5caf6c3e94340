import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { tavroRailsApi } from '@/api/rails';
import type { PatientOrganization } from '@/api/rails/patientModel';
import { openRoute } from '@/app/navigation';
import { accepted } from '@/app/reply';
import { useAuth } from '@/app/stores/auth';
import { useBusy } from '@/app/useBusy';
import { GradientButton } from '@/ui/GradientButton';
import { ImageViewerModal } from '@/ui/ImageViewerModal';
import { ThemedText } from '@/ui/ThemedText';

interface Props {
  texts: { please_register_affiliation: string; register: string };
  organization?: PatientOrganization;
  /** Each new value, of whatever kind, asks again. */
  opening: unknown;
}

/** Asks members of the partner organisation for their department; only its button leads out. */
export function AffiliationPopup({ texts, organization, opening }: Props) {
  const { token } = useAuth().state;
  const isFocused = useIsFocused();
  const [answered, setAnswered] = useState<{ opening: unknown }>();
  const [isBusy, run] = useBusy();
  const close = () => setAnswered({ opening });

  const register = () =>
    run(
      async () => {
        const code = organization?.company_code;
        try {
          return (
            code && { code, designation: accepted(await tavroRailsApi.company.postGetLabel(token, { code })) }
          );
        } finally {
          close();
        }
      },
      (company) => {
        if (company) openRoute('DesignationSelectScreen', { data: { ...company, isFromHomeTab: true } });
        // The code can be typed there.
        else openRoute('CompanyLinkScreen');
      },
    );

  const isAnswered = answered !== undefined && answered.opening === opening;
  return (
    <ImageViewerModal
      visible={isFocused && !organization?.departmentName && !isAnswered}
      onClose={() => {}}
      label={texts.please_register_affiliation}
    >
      <View style={styles.panel}>
        <ThemedText size="l0" align="center">
          {texts.please_register_affiliation}
        </ThemedText>
        <GradientButton size="l" isLoading={isBusy} onPress={register}>
          {texts.register}
        </GradientButton>
      </View>
    </ImageViewerModal>
  );
}

const styles = StyleSheet.create({
  panel: { gap: 24, padding: 24, borderRadius: 12, backgroundColor: '#fff' },
});
