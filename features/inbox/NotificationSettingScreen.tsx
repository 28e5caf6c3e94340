import { useState } from 'react';
import { tavroApi } from '@/api/aiPlatform';
import { useAuth } from '@/app/stores/auth';
import { useBusy } from '@/app/useBusy';
import { useLoaded } from '@/app/useLoaded';
import { Divider } from '@/ui/Divider';
import { HeroPage } from '@/ui/HeroPage';
import { Loading } from '@/ui/Loading';
import { PressableRow } from '@/ui/PressableRow';
import { Screen } from '@/ui/Screen';
import { TitleHeader } from '@/ui/TitleHeader';
import { ToggleSwitch } from '@/ui/ToggleSwitch';

const switches = {
  consultation_response: '相談結果の返答がきた時',
  consultation_activity: '体調のフィードバックのリマインド',
  body_temperature: '体温チェックのリマインド',
};

/** The server's record: what the app doesn't show goes back as it came. */
type NotificationSetting = Partial<Record<keyof typeof switches, boolean>>;

/** Which notices the service sends about the account's owner. */
export function NotificationSettingScreen() {
  const { token = '', patientId = 0 } = useAuth().state;
  const [setting, setSetting] = useState<NotificationSetting>();
  const [isSaving, run] = useBusy();

  const save = (next: NotificationSetting, before = next) =>
    run(async () => {
      setSetting(next);
      try {
        await tavroApi.patient.patientPutNotificationSetting(patientId, token, { setting: next });
      } catch (error) {
        setSetting(before);
        throw error;
      }
    });
  const { failure, reload } = useLoaded(patientId, [], async () => {
    const { data } = await tavroApi.patient.patientGetNotificationSetting(patientId, token);
    void save(data as NotificationSetting);
  });

  return (
    <Screen header={<TitleHeader back>お知らせの設定</TitleHeader>}>
      <HeroPage>
        {setting ? (
          Object.entries(switches).map(([name, label]) => (
            <PressableRow key={name} narrow>
              <ToggleSwitch
                label={label}
                value={setting[name as keyof typeof switches] === true}
                disabled={isSaving}
                onChange={(value) => save({ ...setting, [name]: value }, setting)}
              />
              <Divider />
            </PressableRow>
          ))
        ) : (
          <Loading failure={failure} reload={reload} />
        )}
      </HeroPage>
    </Screen>
  );
}
