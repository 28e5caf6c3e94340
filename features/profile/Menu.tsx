import { Fragment } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { openRoute } from '@/app/navigation';
import { openPage } from '@/app/openPage';
import { useAuth } from '@/app/stores/auth';
import { usePatients } from '@/app/stores/patients';
import { useOwnerEvent } from '@/app/useOwnerEvent';
import { useScreenTexts } from '@/i18n/useScreenTexts';
import { showAlert } from '@/platform/alert';
import { device } from '@/platform/device';
import { settings } from '@/settings';
import { AppLogo } from '@/ui/AppLogo';
import { Divider } from '@/ui/Divider';
import { FloatingHeader } from '@/ui/FloatingHeader';
import { HeroPage } from '@/ui/HeroPage';
import { useMemberPassword } from '@/ui/members/useMemberPassword';
import { PressableRow } from '@/ui/PressableRow';
import { Screen } from '@/ui/Screen';
import { Spinner } from '@/ui/Spinner';
import { ThemedText } from '@/ui/ThemedText';
import { MenuHero } from './MenuHero';
import { menuTexts } from './texts';
import { useLogOut } from './useLogOut';
import { useWithdrawal } from './useWithdrawal';

interface Item {
  label: string;
  isRed?: boolean;
  onPress: () => void;
}

/** The account's own page, and the way out of it. */
export function Menu() {
  const { isVeltoUser, super_city } = useAuth().state;
  const owner = usePatients().state.patients.at(0);
  const texts = useScreenTexts(menuTexts, 'en');
  const reportOwner = useOwnerEvent();
  /** A foot that stays in place would cover the log-out. */
  const isLow = useWindowDimensions().height < 640;
  const { logOut, isLoggingOut } = useLogOut();
  const password = useMemberPassword({ placeholder: texts.txtPlsInputPassword, staysOpen: true });
  const withdraw = useWithdrawal(texts, password.close);
  const guard = (action: () => void) => password.guard(owner, action);

  const openSetting = () => {
    password.close();
    openRoute('Profile/Setting');
  };
  const logOutDialog = () =>
    showAlert(texts.txtLogoutAlert, texts.txtLogoutAlertReturn, [
      {
        text: texts.txtLogout,
        onPress: () => {
          password.close();
          void logOut();
        },
      },
      { text: texts.txtCancel, style: 'cancel', onPress: password.close },
    ]);
  const logOutItem: Item = { label: texts.txtLogout, isRed: true, onPress: () => guard(logOutDialog) };

  const partnerItems: Item[] = [
    { label: texts.txtTandS, onPress: () => openRoute('DocumentModal', { pageType: 'termsForVelto' }) },
    { label: texts.txtSetting, onPress: openSetting },
    logOutItem,
  ];
  const items: Item[] = [
    {
      label: texts.txtUserManage,
      onPress: () => {
        reportOwner('_UserManagementButtonClick');
        openRoute('Profile/Family');
      },
    },
    ...(super_city
      ? [
          {
            label: texts.txtSuperCity.replace('super_city', () => super_city.name ?? ''),
            onPress: () => {
              reportOwner('_SettingButtonClick');
              openRoute('SuperCityApproveModal');
            },
          },
        ]
      : []),
    {
      label: texts.txtSetting,
      onPress: () => {
        reportOwner('_SettingButtonClick');
        guard(openSetting);
      },
    },
    {
      label: texts.txtFAQ,
      onPress: () => {
        reportOwner('_FrequentryQuestionButtonClick');
        void openPage(settings.sites.faq);
      },
    },
    {
      label: texts.txtContactUs,
      onPress: () => {
        reportOwner('_ContactButtonClick');
        openRoute('Profile/Contact');
      },
    },
    {
      label: texts.txtOpinion,
      onPress: () => {
        reportOwner('_OpinionOfAppButtonClick');
        openRoute('Profile/AppFeedback');
      },
    },
    { label: texts.txtCopyRightNotice, onPress: () => openRoute('Profile/LicenceTerms') },
    { label: texts.txtPrivacy, onPress: () => openRoute('DocumentModal', { pageType: 'privacy' }) },
    { label: texts.txtTandS, onPress: () => openRoute('DocumentModal', { pageType: 'terms' }) },
    logOutItem,
    {
      label: texts.txtWithDraw,
      isRed: true,
      onPress: () => {
        reportOwner('_WithDrawButtonClick');
        guard(() => void withdraw());
      },
    },
  ];

  // Whose owner can't be loaded must still get out.
  const ownItems = owner ? items : [logOutItem];
  const shown = isVeltoUser ? partnerItems : ownItems;
  const partnerFoot = (
    <View style={styles.partnerFoot}>
      <AppLogo typo width={140} height={24} />
      <FootNote>{versionLabel}</FootNote>
      <FootNote>{texts.txtCopyRightNotice}</FootNote>
    </View>
  );
  return (
    <Screen header={<FloatingHeader back statusBarColor="transparent" />} isBusy={isLoggingOut}>
      <HeroPage hero={owner && <MenuHero owner={owner} texts={texts} />}>
        {!owner && !isVeltoUser && (
          <View style={styles.loading}>
            <Spinner size="small" color="#4f4f4f" />
          </View>
        )}
        {shown.map(({ label, isRed, onPress }, index) => (
          <Fragment key={index}>
            {isVeltoUser && index > 0 && <Divider />}
            <PressableRow onPress={onPress}>
              <ThemedText size="m1" weight="bold" color={isRed ? 'red' : 'gray2'}>
                {label}
              </ThemedText>
            </PressableRow>
            {!isVeltoUser && <Divider />}
          </Fragment>
        ))}
        {isVeltoUser && isLow && partnerFoot}
        {!isVeltoUser && (
          <View style={styles.foot}>
            <AppLogo typo width={140} height={24} />
            <FootNote>{settings.copyright}</FootNote>
          </View>
        )}
      </HeroPage>
      {isVeltoUser && !isLow && partnerFoot}
      {password.dialog}
    </Screen>
  );
}

const versionLabel = [
  device.buildVersion ? `v${device.buildVersion}` : 'dev',
  ...(settings.releaseChannel ? [settings.releaseChannel] : []),
].join(' / ');

function FootNote({ children }: { children: string }) {
  return (
    <ThemedText size="s3" color="gray5" align="center">
      {children}
    </ThemedText>
  );
}

const styles = StyleSheet.create({
  loading: { padding: 48 },
  foot: { alignItems: 'center', gap: 32, paddingTop: 32 },
  partnerFoot: { height: 120, marginBottom: 30, alignItems: 'center', justifyContent: 'center', gap: 8 },
});
