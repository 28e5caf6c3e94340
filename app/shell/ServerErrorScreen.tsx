import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { openPage } from '@/app/openPage';
import { IMLocalized } from '@/i18n/IMLocalized';
import { settings } from '@/settings';
import { AppLogo } from '@/ui/AppLogo';
import { ChevronRightIcon } from '@/ui/icons/ChevronRightIcon';
import { Spinner } from '@/ui/Spinner';
import { ThemedText } from '@/ui/ThemedText';
import { Touchable } from '@/ui/Touchable';
import { init } from './init';
import { useRestart } from './useRestart';

export function ServerErrorScreen() {
  init();
  const { top } = useSafeAreaInsets();
  const { restarting, restart } = useRestart();
  return (
    <ScrollView style={styles.page} contentContainerStyle={[styles.content, { paddingTop: top + 44 }]}>
      <Image source={require('@/src/assets/images/home/img_app_logo_server.png')} style={styles.picture} />
      <AppLogo width={58} height={30} />
      <ThemedText align="center" weight="bold" color="darkblue" accessibilityRole="header">
        {IMLocalized('txt_server_title')}
      </ThemedText>
      <ThemedText align="center" color="gray2" size="s3">
        {IMLocalized('txt_server_description')}
      </ThemedText>

      <View style={styles.links}>
        <Touchable
          accessibilityRole="link"
          style={[styles.link, styles.school]}
          onPress={() => openPage(`${settings.sites.service}/emergency_temperature/`)}
        >
          <ThemedText weight="bold" color="white">
            {IMLocalized('txt_contact_school')}
          </ThemedText>
          <ChevronRightIcon size={26} color="white" />
        </Touchable>
        <Touchable
          accessibilityRole="link"
          style={[styles.link, styles.news]}
          onPress={() => openPage(`${settings.sites.landing}/news`)}
        >
          <ThemedText weight="bold" color="darkblue">
            {IMLocalized('txt_office_website')}
          </ThemedText>
          <ChevronRightIcon size={26} color="#2F8CAE" />
        </Touchable>
      </View>

      <Touchable disabled={restarting} style={styles.refresh} onPress={restart}>
        <View style={styles.refreshIcon}>
          {restarting ? (
            <Spinner color="#2F8CAE" />
          ) : (
            <Image
              source={require('@/src/assets/images/pcrCheck/ic_refresh_1.png')}
              style={styles.refreshPicture}
            />
          )}
        </View>
        <ThemedText align="center" color="gray2" size="s3">
          {IMLocalized('txt_refresh')}
        </ThemedText>
      </Touchable>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#fff' },
  content: { flexGrow: 1, alignItems: 'center', gap: 24, paddingHorizontal: 32, paddingBottom: 32 },
  picture: { width: 101, height: 109 },
  links: { alignSelf: 'stretch', gap: 16 },
  link: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: 16,
    borderRadius: 14,
    opacity: 0.86,
  },
  school: { backgroundColor: '#E77453' },
  news: { backgroundColor: '#fff', borderWidth: 1, borderColor: '#2F8CAE' },
  refresh: { alignItems: 'center', gap: 4, marginTop: 'auto' },
  refreshIcon: {
    width: 30,
    height: 30,
    borderRadius: 15,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#fff',
  },
  refreshPicture: { width: 36, height: 36 },
});
