import { useState, type ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { localeDateTime3 } from '@/app/helpers/localeDates';
import { openRoute } from '@/app/navigation';
import { useOnlineMedical } from '@/app/stores/onlineMedical';
import { useScreenTexts } from '@/i18n/useScreenTexts';
import { CheckBox } from '@/ui/CheckBox';
import { ThemedText } from '@/ui/ThemedText';
import { Touchable } from '@/ui/Touchable';
import { ButtonStrip } from '../ButtonStrip';
import { MemberScreen } from '../MemberScreen';
import { PortalNote } from './PortalNote';
import { registrationTexts } from './texts';
import { useInsuranceUpdate } from './useInsuranceUpdate';

/** How the member proves their insurance for this booking. */
export function OnlineMedicalMyNumber() {
  const texts = useScreenTexts(registrationTexts, 'en');
  const myNumberUrl = useOnlineMedical().state.hospitalSelected?.mynumber_url;
  const { member, isBusy, openInsurance, insuranceModal } = useInsuranceUpdate(() =>
    openRoute('OnlineMedical/OnlineMedicalScheduleConfirm', {}),
  );
  const [choice, setChoice] = useState<'Update_Insert' | 'Details'>();

  const next = () => {
    if (choice === 'Details' && myNumberUrl)
      openRoute('OnlineMedical/OnlineMedicalNoteRegisterInsurance', { myNumberUrl });
    else openInsurance();
  };
  return (
    <MemberScreen
      footer={
        <ButtonStrip
          color={choice ? 'primary' : 'disabled2'}
          disabled={!choice}
          isLoading={isBusy}
          onPress={next}
        >
          {texts.next}
        </ButtonStrip>
      }
    >
      <ThemedText weight="bold" color="gray2" align="center" style={styles.title} accessibilityRole="header">
        {texts.title}
      </ThemedText>
      <View style={styles.card}>
        <Way
          title={texts.upsertTitle}
          isChosen={choice === 'Update_Insert'}
          onPress={() => setChoice('Update_Insert')}
        >
          {member?.update_insurance_at && (
            <ThemedText size="m1" color="gray2">
              {texts.updatePrefix + localeDateTime3(member.update_insurance_at)}
            </ThemedText>
          )}
          <ThemedText size="s3" color="gray10">
            {texts.upsertDesc}
          </ThemedText>
        </Way>
        {!!myNumberUrl && (
          <>
            <View style={styles.line} />
            <Way
              title={texts.myNumberTitle}
              isChosen={choice === 'Details'}
              onPress={() => setChoice('Details')}
            >
              <PortalNote highlight={texts.myNumberDescHighlight}>{texts.myNumberDesc}</PortalNote>
            </Way>
          </>
        )}
      </View>
      {insuranceModal}
    </MemberScreen>
  );
}

interface WayProps {
  title: string;
  isChosen: boolean;
  onPress: () => void;
  children: ReactNode;
}

const Way = ({ title, isChosen, onPress, children }: WayProps) => (
  // As one element for screen readers the whole row would hide the link in its text. Android would read that text for the
  // row, too.
  <Pressable
    accessible={false}
    importantForAccessibility="no"
    tabIndex={-1}
    onPress={onPress}
    style={styles.way}
  >
    <Touchable
      accessibilityRole="radio"
      accessibilityLabel={title}
      aria-checked={isChosen}
      onPress={onPress}
      style={styles.head}
    >
      <CheckBox single isActive={isChosen} />
      <ThemedText weight="bold" color="gray2" style={styles.heading}>
        {title}
      </ThemedText>
    </Touchable>
    <View style={styles.texts}>{children}</View>
  </Pressable>
);

const styles = StyleSheet.create({
  title: { marginBottom: 16 },
  card: { borderRadius: 24, backgroundColor: '#fff' },
  way: { gap: 8, padding: 16 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  heading: { flex: 1 },
  texts: { gap: 8, marginStart: 32 },
  line: { height: 1, marginHorizontal: 16, backgroundColor: '#f2f2f2' },
});
