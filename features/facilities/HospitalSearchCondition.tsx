import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { returnToRoute, type ScreenProps } from '@/app/navigation';
import { IMLocalized } from '@/i18n/IMLocalized';
import { BottomFixedButton } from '@/ui/BottomFixedButton';
import { FloatingHeader } from '@/ui/FloatingHeader';
import { Screen } from '@/ui/Screen';
import { SearchConditionForm } from '@/ui/SearchConditionForm';
import { SearchConditionScroll } from '@/ui/SearchConditionScroll';
import { ToggleSwitch } from '@/ui/ToggleSwitch';

export function HospitalSearchCondition({
  route: { params = {} },
}: ScreenProps<'Location/HospitalSearchCondition'>) {
  const { specialties, weekdays, hours, forFamilyDoctor } = params;
  const [hasHospitals, setHasHospitals] = useState(true);
  const [hasClinics, setHasClinics] = useState(true);

  const search = () =>
    returnToRoute(forFamilyDoctor ? 'FamilyDoctor/SearchResult' : 'Location/SearchResult', {
      facilityType: 'hospital',
      tab: 'hospital',
      specialties,
      weekdays,
      hours,
      keyword: '',
      hospital_type: hasHospitals === hasClinics ? '0' : hasHospitals ? '1' : '2',
    });
  return (
    <Screen header={<FloatingHeader back />} background="gray6">
      <SearchConditionScroll>
        <SearchConditionForm
          title={IMLocalized('txt_searchConditionSelector')}
          description={IMLocalized('txt_searchCreteria')}
          conditionFields={[
            { fieldType: 'specialties', selected: specialties },
            { fieldType: 'weekdays', selected: weekdays },
            { fieldType: 'hours', selected: hours },
          ]}
        />
        <View style={styles.kinds}>
          <ToggleSwitch label="病院" value={hasHospitals} onChange={setHasHospitals} />
          <ToggleSwitch label="クリニック" value={hasClinics} onChange={setHasClinics} />
        </View>
      </SearchConditionScroll>
      <BottomFixedButton size="xl" onPress={search}>
        {IMLocalized('txt_search')}
      </BottomFixedButton>
    </Screen>
  );
}

const styles = StyleSheet.create({ kinds: { gap: 16 } });
