import { usePreventRemove } from '@react-navigation/native';
import { useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { tavroRailsApi } from '@/api/rails';
import { deviceTokenRegistration } from '@/app/push/deviceToken';
import { NotificationPicture } from '@/app/push/NotificationPicture';
import { pushNotifications } from '@/app/push/pushNotifications';
import { useAuth } from '@/app/stores/auth';
import { IMLocalized } from '@/i18n/IMLocalized';
import { showAlert } from '@/platform/alert';
import { device } from '@/platform/device';
import { GradientButton } from '@/ui/GradientButton';
import { primaryTheme } from '@/ui/theme';
import { ThemedText } from '@/ui/ThemedText';

const explanation =
  '通知を有効にすると、「相談への回答完了通知」や「企業や学校からの連絡」などを素早くお受け取りいただけます。';

/** The step of the log-in that offers notifications. */
export function NotificationSettingModal() {
  const { isVeltoUser } = useAuth().state;
  const { accept, skip, isWorking } = useNotificationSetting();
  const { height } = useWindowDimensions();
  const insets = useSafeAreaInsets();

  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      <View style={[styles.band, { height: Math.round(height / 2) + insets.top }]}>
        <NotificationPicture />
      </View>
      <View style={[styles.sheet, { paddingBottom: 24 + insets.bottom }]}>
        <ThemedText color="gray2" size="l1" weight="bold" accessibilityRole="header">
          {IMLocalized('txt_allow_notification')}
        </ThemedText>
        {!isVeltoUser && (
          <ThemedText color="gray2" size="m1">
            {explanation}
          </ThemedText>
        )}
        <View style={styles.buttons}>
          <GradientButton size="xl" isLoading={isWorking} onPress={accept}>
            {IMLocalized('txt_accept_notification')}
          </GradientButton>
          <GradientButton size="xl" color="white" disabled={isWorking} onPress={skip}>
            {IMLocalized('txt_skip_now')}
          </GradientButton>
        </View>
      </View>
    </ScrollView>
  );
}

function useNotificationSetting() {
  const { state, dispatch } = useAuth();
  const [isWorking, setIsWorking] = useState(false);

  /** The main stack then leaves the log-in screens. */
  const finish = () =>
    dispatch({ type: 'UPDATE_NOTIFICATION_SCREEN_STATUS', flagNeedDisplayNotificationScreen: false });
  // The back key would lead to the log-in again, with no way on from there.
  usePreventRemove(true, finish);

  const register = async () => {
    const { token, authId } = state;
    const deviceToken = await pushNotifications.getDevicePushTokenAsync();
    if (!deviceToken || !authId) return;
    const details = {
      token: deviceToken,
      version: device.buildVersion,
      devise_name: await device.name(),
    };
    await tavroRailsApi.deviseToknes.postDeviseToken(token, deviceTokenRegistration(authId, details));
  };

  const accept = async () => {
    setIsWorking(true);
    await pushNotifications.requestPermissionsAsync().catch(() => {});
    if (await pushNotifications.allowsNotificationsAsync()) {
      register().catch((error) => console.warn(String(error)));
      finish();
    } else {
      showAlert('設定画面から通知を有効化してください', undefined, [{ text: 'OK', onPress: finish }]);
    }
  };
  return { accept, skip: finish, isWorking };
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: primaryTheme.color.white },
  content: { flexGrow: 1 },
  band: { alignItems: 'center', justifyContent: 'flex-end', backgroundColor: primaryTheme.color.gray6 },
  sheet: {
    flexGrow: 1,
    gap: 16,
    marginTop: -primaryTheme.cornerRadius.l,
    paddingTop: 32,
    paddingHorizontal: 24,
    borderTopLeftRadius: primaryTheme.cornerRadius.l,
    borderTopRightRadius: primaryTheme.cornerRadius.l,
    backgroundColor: primaryTheme.color.white,
  },
  buttons: { gap: 12, marginTop: 8 },
});
