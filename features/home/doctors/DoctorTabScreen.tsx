import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { openRoute } from '@/app/navigation';
import { IMLocalized } from '@/i18n/IMLocalized';
import { analytics } from '@/platform/analytics';
import { Gradient } from '@/ui/Gradient';
import { SearchIcon } from '@/ui/icons/SearchIcon';
import { Touchable } from '@/ui/Touchable';
import { TabPage } from '../TabPage';
import { DoctorRankingSection } from './DoctorRankingSection';

/** The doctors of the service in three rankings. */
export function DoctorTabScreen() {
  useEffect(() => analytics.screen('Doctor Screen', 'DoctorTabScreen'), []);
  return (
    <TabPage over={<FloatingSearchButton />}>
      <DoctorRankingSection
        title={IMLocalized('txt_doctor_with_evaluation')}
        description={IMLocalized('txt_doctor_with_large_evaluation')}
      />
      <DoctorRankingSection
        title={IMLocalized('txt_favorites_doctor')}
        description={IMLocalized('txt_introducing_doctor')}
        sort="fav"
      />
      <DoctorRankingSection
        title={IMLocalized('txt_doctor_with_many_consltation')}
        description={IMLocalized('txt_introduce_doctor')}
        sort="patient"
      />
    </TabPage>
  );
}

function FloatingSearchButton() {
  const { top } = useSafeAreaInsets();
  return (
    <Touchable
      accessibilityLabel={IMLocalized('txt_searchDoctorSelector')}
      activeOpacity={0.9}
      onPress={() => openRoute('Doctor/SearchCondition')}
      style={[styles.search, { top: top + 80 }]}
    >
      <Gradient color="primary" style={styles.disc}>
        <SearchIcon size={26} color="white" />
      </Gradient>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  search: {
    position: 'absolute',
    zIndex: 1,
    end: 16,
    width: 60,
    height: 60,
    padding: 3,
    borderRadius: 30,
    backgroundColor: '#fff',
    boxShadow: '0 3px 3px rgba(0, 0, 0, 0.1)',
  },
  disc: { flex: 1, alignItems: 'center', justifyContent: 'center', borderRadius: 27 },
});
