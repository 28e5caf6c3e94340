import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { goBack, openRoute, type ScreenProps } from '@/app/navigation';
import { kv } from '@/platform/kv';
import { FloatingHeader } from '@/ui/FloatingHeader';
import { GradientButton } from '@/ui/GradientButton';
import { PageIndicator } from '@/ui/PageIndicator';
import { Pager, type PagerHandle } from '@/ui/Pager';
import { Screen } from '@/ui/Screen';
import { SpokenTitle } from '@/ui/SpokenTitle';
import { GuidePage } from './GuidePage';
import { guidePages } from './guidePages';

/** Explains online care before the first booking, and again to those who ask from an appointment. */
export function OnlineMedicalConsultationGuideline({
  route,
}: ScreenProps<'OnlineMedical/OnlineMedicalConsultationGuideline'>) {
  const appointmentId = route.params?.appointmentId;
  const { width, height } = useWindowDimensions();
  const { bottom } = useSafeAreaInsets();
  const pager = useRef<PagerHandle>(null);
  const [page, setPage] = useState(0);
  // Short screens keep room for the text.
  const blockHeight = Math.round(Math.min((width * 400) / 375, height * 0.3));

  useFocusEffect(useCallback(() => pager.current?.show(0), []));

  const back = () => {
    if (appointmentId) openRoute('OnlineMedical/OnlineMedicalAppointmentsDetail', { appointmentId });
    else goBack();
  };
  const next = () => {
    if (page < guidePages.length - 1) return pager.current?.next();
    if (appointmentId) return back();
    // Without it the guide only opens once more.
    kv.set('AgreeOnlineMedicalConsultation', 'true').catch((error) => console.warn(String(error)));
    openRoute('OnlineMedical/OnlineMedicalPatientList');
  };
  return (
    <Screen
      background="gray6"
      header={
        <FloatingHeader back={back} statusBarColor="transparent">
          <SpokenTitle>オンライン診療のご案内</SpokenTitle>
        </FloatingHeader>
      }
    >
      <Pager
        ref={pager}
        pages={guidePages.map((content, index) => (
          <GuidePage
            key={content.description}
            {...content}
            blockHeight={blockHeight}
            isShown={index === page}
          />
        ))}
        onPage={setPage}
      />
      <View style={[styles.dots, { top: blockHeight + 16 }]}>
        <PageIndicator
          pages={guidePages.length}
          currentPage={page + 1}
          colorCurrentDot="gray10"
          colorDot="gray11"
        />
      </View>
      <View style={[styles.button, { bottom: bottom + 32 }]}>
        <GradientButton size="l" color="white" onPress={next}>
          次へ
        </GradientButton>
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({
  dots: { position: 'absolute', width: '100%', alignItems: 'center', pointerEvents: 'none' },
  button: { position: 'absolute', width: '100%', paddingHorizontal: 56, pointerEvents: 'box-none' },
});
