import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { tavroRailsApi } from '@/api/rails';
import { accepted } from '@/app/reply';
import { showRequestError } from '@/app/showRequestError';
import { useAuth } from '@/app/stores/auth';
import { usePatients } from '@/app/stores/patients';
import { useLatestLoad } from '@/app/useLatestLoad';
import { IMLocalized } from '@/i18n/IMLocalized';
import { showAlert } from '@/platform/alert';
import { Divider } from '@/ui/Divider';
import { GradientButton } from '@/ui/GradientButton';
import { KeyboardAwareScrollView } from '@/ui/KeyboardAwareScrollView';
import { TextInputField } from '@/ui/TextInputField';
import { primaryTheme } from '@/ui/theme';
import { ThemedText } from '@/ui/ThemedText';
import { neverKept } from './neverKept';

interface Props {
  placeholder?: string;
  selectedPatientId: number;
  /** Where the reset mail goes; without it, to the account's address */
  selectedPatientEmail?: string;
  onSubmit: (keepOpen: boolean, verified: boolean) => void;
}

/** Asks for one member's password on a device that a company shares. */
export function PatientPasswordModal({
  placeholder = 'パスワードを入力してください。',
  selectedPatientId,
  selectedPatientEmail,
  onSubmit,
}: Props) {
  const { token } = useAuth().state;
  const owner = usePatients().state.patients.at(0);
  const load = useLatestLoad();
  const { height, fontScale } = useWindowDimensions();
  const [password, setPassword] = useState('');
  const [isChecking, setIsChecking] = useState(false);

  const check = () => {
    if (!password) return showAlert(IMLocalized('str_passwordValid'));
    setIsChecking(true);
    load(async (whileWanted) => {
      try {
        accepted(
          await whileWanted(
            tavroRailsApi.patient.postPatientPasswordVerification(token, selectedPatientId, { password }),
          ),
        );
        onSubmit(false, true);
      } catch (error) {
        showRequestError(error);
      }
      setIsChecking(false);
    });
  };

  const sendReset = async () => {
    try {
      const { data } = await tavroRailsApi.users.postUserPassword({
        patient_id: selectedPatientId,
        mobile_number: '',
        is_admin: selectedPatientId === owner?.id,
      });
      showAlert(data.message || IMLocalized(data.status === 1 ? 'txt_OK' : 'txt_server_title'));
    } catch (error) {
      showRequestError(error);
    }
  };
  const offerReset = () =>
    showAlert(
      'Tavro',
      `${maskedAddress(selectedPatientEmail || owner?.email)} にパスワードリセットURLを送ります。よろしいですか？`,
      [
        { text: 'いいえ', style: 'cancel', onPress: () => onSubmit(false, false) },
        { text: 'はい', onPress: () => void sendReset() },
      ],
    );

  return (
    <KeyboardAwareScrollView
      style={styles.backdrop}
      contentContainerStyle={{ paddingTop: height / 3, paddingHorizontal: 16 }}
      // The buttons stand there.
      clearance={130 * fontScale}
      keyboardShouldPersistTaps="handled"
    >
      <View style={styles.card}>
        <ThemedText weight="bold" size="m3" align="center" accessibilityRole="header">
          Tavro
        </ThemedText>
        <ThemedText size="m1" align="center" style={styles.placeholder}>
          {placeholder}
        </ThemedText>
        <TextInputField
          {...neverKept}
          secureTextEntry
          autoFocus
          placeholder={placeholder}
          placeholderColor="gray4"
          value={password}
          onChangeText={setPassword}
          onSubmitEditing={check}
        />
        <ThemedText weight="bold" size="m1" color="primary" style={styles.forgotten} onPress={offerReset}>
          パスワードをお忘れの方
        </ThemedText>
        <View style={styles.divider}>
          <Divider />
        </View>
        <View style={styles.buttons}>
          <GradientButton size="l" color="white" style={styles.button} onPress={() => onSubmit(false, false)}>
            キャンセル
          </GradientButton>
          <GradientButton size="l" style={styles.button} isLoading={isChecking} onPress={check}>
            次へ
          </GradientButton>
        </View>
      </View>
    </KeyboardAwareScrollView>
  );
}

/** Enough of an address to recognise it by */
function maskedAddress(address?: string) {
  return address ? `${address.slice(0, 2)}...@${address.split('@')[1] ?? ''}` : '登録済みのメールアドレス';
}

const styles = StyleSheet.create({
  backdrop: { flex: 1, backgroundColor: 'rgba(0, 0, 0, 0.5)' },
  card: {
    width: '100%',
    maxWidth: 480,
    alignSelf: 'center',
    padding: 16,
    borderRadius: primaryTheme.cornerRadius.m,
    backgroundColor: primaryTheme.color.white,
  },
  placeholder: { marginTop: 4, marginBottom: 16 },
  forgotten: { alignSelf: 'flex-end', paddingVertical: 12 },
  divider: { marginBottom: 16 },
  buttons: { flexDirection: 'row', gap: 12 },
  button: { flex: 1 },
});
