import { useRoute } from '@react-navigation/native';
import dayjs from 'dayjs';
import { Fragment } from 'react';
import { StyleSheet } from 'react-native';
import { fullName } from '@/api/rails/patientModel';
import { formatDateTime } from '@/app/helpers/dates';
import { pushRoute } from '@/app/navigation';
import { usePatients } from '@/app/stores/patients';
import { useSelectors } from '@/app/stores/selectors';
import { avatarImage } from '@/ui/avatarImage';
import { Divider } from '@/ui/Divider';
import { FloatingHeader } from '@/ui/FloatingHeader';
import { Gradient } from '@/ui/Gradient';
import { GradientButton } from '@/ui/GradientButton';
import { HeroPage } from '@/ui/HeroPage';
import { PressableRow } from '@/ui/PressableRow';
import { Screen } from '@/ui/Screen';
import { ShadowAvatar } from '@/ui/ShadowAvatar';
import { primaryTheme } from '@/ui/theme';
import { ThemedText } from '@/ui/ThemedText';
import { LabelValueRow } from './LabelValueRow';

/** What doctors read about the account's owner. */
export function Profile() {
  const { key } = useRoute();
  const owner = usePatients().state.patients.at(0);
  const { genders } = useSelectors().state;
  if (!owner) return null;

  const edit = () => pushRoute('Member/PatientAddModal', { member: owner, backTo: key });

  const { date_of_birth } = owner;
  const rows = {
    名前: fullName(owner),
    性別: genders.find(({ value }) => Number(value) === owner.gender)?.label,
    生年月日: date_of_birth && formatDateTime(dayjs(date_of_birth).toDate(), '{yyyy}/{MM}/{dd}'),
    続柄: owner.relationship?.name,
  };
  return (
    <Screen header={<FloatingHeader back statusBarColor="transparent" />}>
      <HeroPage
        hero={
          <Gradient color="primary" style={styles.hero}>
            <ShadowAvatar size={80} image={avatarImage(owner.profile_pic)} />
            <GradientButton size="s" color="whiteOpacity" shadow={false} onPress={edit}>
              編集/削除する
            </GradientButton>
          </Gradient>
        }
      >
        {Object.entries(rows).map(([label, value]) => (
          <Fragment key={label}>
            <PressableRow>
              <LabelValueRow label={label}>{value || '-'}</LabelValueRow>
            </PressableRow>
            <Divider />
          </Fragment>
        ))}
        <PressableRow>
          <ThemedText size="m1" color="gray4">
            ※こちらのユーザー情報は、医師が患者名を誤認しないようにすることやユーザーに適した情報を提供するために利用させていただきます。
          </ThemedText>
        </PressableRow>
      </HeroPage>
    </Screen>
  );
}

const styles = StyleSheet.create({
  // The body's rounded corners lie over the end of the hero.
  hero: {
    alignItems: 'center',
    gap: 12,
    paddingTop: 100,
    paddingBottom: 24 + primaryTheme.cornerRadius.l,
  },
});
