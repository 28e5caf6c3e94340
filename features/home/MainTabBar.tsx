import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { openRoute } from '@/app/navigation';
import { useOwnerEvent } from '@/app/useOwnerEvent';
import { useScreenTexts } from '@/i18n/useScreenTexts';
import { device } from '@/platform/device';
import { Gradient } from '@/ui/Gradient';
import { CommentsIcon } from '@/ui/icons/CommentsIcon';
import { HospitalIcon } from '@/ui/icons/HospitalIcon';
import type { IconProps } from '@/ui/icons/IconFrame';
import { TemperaturePlusIcon } from '@/ui/icons/TemperaturePlusIcon';
import { ThemedText } from '@/ui/ThemedText';
import { Touchable } from '@/ui/Touchable';
import { DoctorTabIcon, HomeTabIcon, RecordTabIcon } from './TabIcons';
import { tabBarTexts } from './texts';

interface Props extends Pick<BottomTabBarProps, 'state' | 'navigation'> {
  /** Members of the partner organisation measure their temperature, and have no doctor and hospital search. */
  isAccountVelto: boolean;
}

type TextKey = keyof (typeof tabBarTexts)['ja'];

const items: Record<string, { Icon: ComponentType<IconProps>; label: TextKey; closedToVelto?: boolean }> = {
  HomeTab: { Icon: HomeTabIcon, label: 'txtTabbarHome' },
  DoctorTab: { Icon: DoctorTabIcon, label: 'txtTabbarDoctor', closedToVelto: true },
  LocationTab: { Icon: HospitalIcon, label: 'txtTabbarHospital', closedToVelto: true },
  MedicalRecordTab: { Icon: RecordTabIcon, label: 'txtTabbarHistory' },
};

export function MainTabBar({ state, navigation, isAccountVelto }: Props) {
  const { bottom } = useSafeAreaInsets();
  const reportOwner = useOwnerEvent();
  const texts = useScreenTexts(tabBarTexts, 'en');

  const tabs = state.routes.map(({ key, name }, index) => {
    const item = items[name];
    if (!item) return null;
    const isFocused = index === state.index;
    const isClosed = isAccountVelto && item.closedToVelto;
    const open = () => {
      const event = navigation.emit({ type: 'tabPress', target: key, canPreventDefault: true });
      if (isFocused || event.defaultPrevented || isClosed) return;
      navigation.navigate(name);
    };
    return (
      <Touchable
        key={key}
        accessibilityRole="tab"
        aria-selected={isFocused}
        aria-disabled={isClosed}
        activeOpacity={isClosed ? 1 : 0.8}
        onPress={open}
        onLongPress={() => navigation.emit({ type: 'tabLongPress', target: key })}
        style={[styles.item, isClosed && styles.closed]}
      >
        <item.Icon size={24} color={isFocused ? 'gradient' : '#bdbdbd'} />
        <ThemedText size="s2" color={isFocused ? 'primary' : 'gray4'} align="center" style={styles.name}>
          {texts[item.label]}
        </ThemedText>
      </Touchable>
    );
  });

  const consult = () => {
    reportOwner('_MedicalConsultationIconClick');
    openRoute('Consultation', isAccountVelto ? { diseaseType: 'BodyTemperatureCheck' } : {});
  };
  return (
    <View style={styles.bar}>
      <View accessibilityRole="tablist" style={styles.items}>
        {tabs.slice(0, 2)}
        <View style={styles.item} />
        {tabs.slice(2)}
      </View>
      <Touchable activeOpacity={0.9} onPress={consult} style={styles.centre}>
        <Gradient color="primary" style={styles.disc}>
          {isAccountVelto ? (
            <TemperaturePlusIcon isTranslateX size={24} color="white" />
          ) : (
            <CommentsIcon size={24} color="white" />
          )}
          <ThemedText size="s2" color="white" maxFontSizeMultiplier={1.4}>
            {isAccountVelto ? texts.txtTabbarTemperature : texts.txtTabbarDiscussion}
          </ThemedText>
        </Gradient>
      </Touchable>
      <View style={{ height: device.os === 'android' ? bottom : bottom / 2 }} />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { borderTopLeftRadius: 12, borderTopRightRadius: 12, backgroundColor: '#fff' },
  items: { flexDirection: 'row', paddingVertical: 16 },
  item: { flex: 1, alignItems: 'center', gap: 4 },
  closed: { opacity: 0.4 },
  // Room for five large Japanese letters on one line of a small phone.
  name: { marginHorizontal: -2 },
  centre: {
    position: 'absolute',
    top: -34,
    alignSelf: 'center',
    width: 80,
    height: 80,
    padding: 3,
    borderRadius: 40,
    backgroundColor: '#fff',
    boxShadow: '0 3px 3px rgba(0, 0, 0, 0.1)',
  },
  disc: { flex: 1, borderRadius: 37, alignItems: 'center', justifyContent: 'center', gap: 4 },
});
