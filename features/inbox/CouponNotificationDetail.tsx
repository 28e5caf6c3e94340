import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { tavroRailsApi } from '@/api/rails';
import type { CouponNotice } from '@/api/rails/notifications';
import { localeDateTime } from '@/app/helpers/localeDates';
import { load } from '@/app/load';
import { openRoute, type ScreenProps } from '@/app/navigation';
import { askedLanguage } from '@/i18n/language';
import { BottomFixedButton } from '@/ui/BottomFixedButton';
import { HeroPage } from '@/ui/HeroPage';
import { Loading } from '@/ui/Loading';
import { Screen } from '@/ui/Screen';
import { ThemedText } from '@/ui/ThemedText';
import { TitleHeader } from '@/ui/TitleHeader';
import { couponTexts } from './couponTexts';
import { NoticeLine } from './NoticeParts';
import { googleTranslationText } from './translation';
import { TranslationPicker } from './TranslationPicker';
import { useNoticeDetail } from './useNoticeDetail';
import { useNoticeLanguage } from './useNoticeLanguage';
import { useProtection } from './useProtection';

/** A coupon has arrived, or a store has taken one. */
export function CouponNotificationDetail({ route }: ScreenProps<'Message/CouponNotificationDetail'>) {
  const notice = route.params.notificationDetail;
  const { texts, language, choose } = useNoticeLanguage(couponTexts);
  const protection = useProtection(notice);
  const { value, failure, reload } = useNoticeDetail(notice.notifyable_id, (token, id) =>
    tavroRailsApi.notifications.getCouponMessageDetail(token, id),
  );
  const [title, setTitle] = useState<string>();

  // The title opens in the reader's language; whatever the reader has chosen meanwhile counts more.
  const onOpened = useEffectEvent((translated: string) => setTitle((chosen) => chosen ?? translated));
  useEffect(
    () =>
      load(async (whileWanted) => {
        onOpened(await whileWanted(googleTranslationText(askedLanguage(), notice.title)));
      }),
    [notice.title],
  );

  return (
    <Screen
      background="gray6"
      isBusy={protection.isBusy}
      header={<TitleHeader back>{texts.txtNoticeContent}</TitleHeader>}
    >
      <HeroPage bottomButton="l">
        {value ? (
          <>
            <TranslationPicker
              targetText={notice.title}
              translatedAction={(text, chosen) => {
                setTitle(text);
                choose(chosen);
              }}
            />
            <NoticeLine
              date={localeDateTime(notice.created_at, language)}
              notice={notice}
              protection={protection}
            />
            <ThemedText size="m1" weight="medium" color="gray2" style={styles.title}>
              {title ?? notice.title}
            </ThemedText>
            <CouponText kind={notice.notifyable_type} detail={value} texts={texts} />
          </>
        ) : (
          <Loading failure={failure} reload={reload} />
        )}
      </HeroPage>
      <BottomFixedButton onPress={() => openRoute('Consultation', { diseaseType: 'CouponList' })}>
        {texts.checkCoupon}
      </BottomFixedButton>
    </Screen>
  );
}

interface CouponTextProps {
  kind: string;
  detail: CouponNotice;
  texts: typeof couponTexts.ja;
}

function CouponText({ kind, detail, texts }: CouponTextProps) {
  const { coupon, drug_store_coupons } = detail;
  const filled = (sentence: string) =>
    sentence
      .replace('xxxxxx_yen', () => String(coupon?.discount_amount ?? ''))
      .replace('xxxxx_1', () => coupon?.drug_store_coupon?.name ?? '');
  if (kind === 'Coupon_Used') return <ThemedText>{filled(texts.contentTitleForUsedCoupon)}</ThemedText>;
  return (
    <>
      <ThemedText>{filled(texts.contentTitle)}</ThemedText>
      <ThemedText style={styles.description}>{texts.contentDescription}</ThemedText>
      {drug_store_coupons?.map(({ name, mobile_number, address, business_hours, description }, index) => (
        <View key={index} style={styles.store}>
          <ThemedText weight="bold">{name}</ThemedText>
          {[mobile_number, address, business_hours, description].map(
            (line, place) => !!line && <ThemedText key={place}>{line}</ThemedText>,
          )}
        </View>
      ))}
    </>
  );
}

const styles = StyleSheet.create({
  title: { marginBottom: 16 },
  description: { marginTop: 16 },
  store: { marginTop: 16 },
});
