import type { ComponentType, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { hoursText, mapLink, phoneLink } from '@/app/facility';
import { isOpenNow } from '@/app/helpers/isOpenNow';
import { openOutside, openPage } from '@/app/openPage';
import { useClock } from '@/app/useReturn';
import { IMLocalized } from '@/i18n/IMLocalized';
import { ClockIcon } from './icons/ClockIcon';
import { GlobeIcon } from './icons/GlobeIcon';
import type { IconProps } from './icons/IconFrame';
import { MapPinIcon } from './icons/MapPinIcon';
import { PhoneCallIcon } from './icons/PhoneCallIcon';
import { StethoscopeIcon } from './icons/StethoscopeIcon';
import { link } from './LinkedText';
import { ThemedText } from './ThemedText';

interface Props {
  name: string;
  address?: string;
  tel?: string;
  website?: string;
  /** Only hospitals have any. */
  remarks?: string;
  hours: [start?: string, end?: string];
  /** Stands between the two times. */
  between?: string;
  texts?: { open: string; close: string; viewGoogleMap: string };
}

/** How to reach a hospital or drugstore, and when. */
export function FacilityInfo({ name, address, tel, website, remarks, hours, between, texts }: Props) {
  const { open, close, viewGoogleMap } = texts ?? {
    open: '営業中',
    close: '営業終了',
    viewGoogleMap: IMLocalized('txt_viewGoogleMap'),
  };
  const isOpen = useClock(() => isOpenNow(...hours));
  return (
    <View>
      <Row icon={MapPinIcon}>
        <ThemedText color="gray2">{address}</ThemedText>
        <LinkText to={mapLink(name)}>{viewGoogleMap}</LinkText>
      </Row>
      <Row icon={PhoneCallIcon}>
        {tel ? <LinkText to={phoneLink(tel)}>{tel}</LinkText> : <ThemedText>-</ThemedText>}
      </Row>
      <Row icon={GlobeIcon}>
        {website?.includes('.') ? (
          <LinkText inWebBrowser to={website}>
            {website}
          </LinkText>
        ) : (
          <ThemedText>{website || '-'}</ThemedText>
        )}
      </Row>
      {remarks !== undefined && (
        <Row icon={StethoscopeIcon}>
          <ThemedText color="gray2">{remarks.replaceAll(',', '、')}</ThemedText>
        </Row>
      )}
      <Row icon={ClockIcon}>
        <View style={styles.hours}>
          <ThemedText color="gray2">{isOpen ? open : close}</ThemedText>
          <View style={styles.pill}>
            <ThemedText size="m1">{hoursText(...hours, between)}</ThemedText>
          </View>
        </View>
      </Row>
    </View>
  );
}

const Row = ({ icon: Icon, children }: { icon: ComponentType<IconProps>; children: ReactNode }) => (
  <View style={styles.row}>
    <View style={styles.icon}>
      <Icon size={20} color="#bdbdbd" />
    </View>
    <View style={styles.content}>{children}</View>
  </View>
);

interface LinkProps {
  to: string;
  /** In the app's own browser, not the system's */
  inWebBrowser?: boolean;
  children: string;
}

/** A text that opens an address: a phone number, a map or a page. */
const LinkText = ({ to, inWebBrowser = false, children }: LinkProps) => (
  <ThemedText color="primary" {...link(() => void (inWebBrowser ? openPage(to) : openOutside(to)))}>
    {children}
  </ThemedText>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: 12,
    paddingVertical: 14,
    borderBottomWidth: 1,
    borderBottomColor: '#f2f2f2',
  },
  // Beside the middle of the first line
  icon: { marginTop: 2 },
  content: { flex: 1 },
  hours: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
  pill: {
    flexShrink: 1,
    paddingVertical: 2,
    paddingHorizontal: 12,
    borderRadius: 16,
    backgroundColor: '#f2f2f2',
  },
});
