import { useState } from 'react';
import { View } from 'react-native';
import { FavoriteProvider } from '@/app/stores/favorites';
import { MapView } from '@/platform/MapView';
import { AppLogo } from '@/ui/AppLogo';
import { ChoiceRow } from '@/ui/ChoiceRow';
import { DashedLine } from '@/ui/DashedLine';
import { DoctorCard } from '@/ui/DoctorCard';
import { MapMarker } from '@/ui/MapMarker';
import { MenuRow } from '@/ui/MenuRow';
import { TabButton } from '@/ui/TabButton';
import { TabButtonGroup } from '@/ui/TabButtonGroup';
import { ThemedText } from '@/ui/ThemedText';
import { Page } from './Page';
import { Sample } from './Sample';

const doctor = {
  id: 1,
  last_name: '佐藤',
  first_name: '健',
  specialities: [{ name: '内科' }, { name: '小児科' }, { name: '皮膚科' }],
  ratting_new: 4.5,
  patient_count: 128,
  fav_count: 12,
  is_fav: true,
};

const tokyo = { latitude: 35.681, longitude: 139.767 };

export function Cards() {
  const [tab, setTab] = useState(0);
  const [place, setPlace] = useState('1');
  return (
    <Page>
      <Sample name="AppLogo" row>
        <AppLogo width={175} height={30} typo />
        <AppLogo width={58} height={30} />
      </Sample>
      <Sample name="MenuRow" ground="#f2f2f2">
        <MenuRow icon="healthCheck" title="健康観察の記録" />
        <MenuRow
          image="user"
          name="山田 花子"
          title="発熱"
          subtitle="2023年5月10日"
          notification="未読の回答があります"
        />
      </Sample>
      <Sample name="TabButtonGroup" ground="#f2f2f2">
        {(['white', 'gray9'] as const).map((color) => (
          <TabButtonGroup key={color} color={color}>
            {['医療機関', 'ドラッグストア'].map((label, index) => (
              <TabButton
                key={label}
                color={color === 'white' ? 'gray9' : 'white'}
                isActive={tab === index}
                onPress={() => setTab(index)}
              >
                {label}
              </TabButton>
            ))}
          </TabButtonGroup>
        ))}
      </Sample>
      <Sample name="DoctorCard" row ground="#f2f2f2">
        <FavoriteProvider>
          <View style={{ width: 160 }}>
            <DoctorCard content={doctor} index={0} />
          </View>
          <View style={{ width: 160 }}>
            <DoctorCard content={{ ...doctor, first_name: 'アレクサンドリーナ', is_fav: false }} />
          </View>
        </FavoriteProvider>
      </Sample>
      <Sample name="ChoiceRow">
        <ChoiceRow single isActive>
          <ThemedText>男性</ThemedText>
        </ChoiceRow>
        <ChoiceRow single>
          <ThemedText>女性</ThemedText>
        </ChoiceRow>
        <ChoiceRow isActive>
          <ThemedText>内科</ThemedText>
        </ChoiceRow>
        <ChoiceRow>
          <ThemedText>小児科</ThemedText>
        </ChoiceRow>
      </Sample>
      <Sample name="DashedLine" ground="#54a1c5">
        <DashedLine />
        <DashedLine dashColor="#f2f2f2" dashThickness={1} dashLength={2} dashGap={3} />
        <DashedLine axis="vertical" style={{ height: 48 }} />
      </Sample>
      <Sample name="MapMarker">
        <MapView
          style={{ height: 220 }}
          initialRegion={{ ...tokyo, latitudeDelta: 0.01, longitudeDelta: 0.01 }}
          onPress={() => setPlace('')}
          onMarkerPress={setPlace}
        >
          {[0, 1, 2, 3].map((id) => (
            <MapMarker
              key={id}
              name={`No. ${id}`}
              identifier={id}
              markerType={id % 2 ? 'drugstore' : 'hospital'}
              isActive={place === String(id)}
              latitude={tokyo.latitude}
              longitude={tokyo.longitude + (id - 1.5) * 0.003}
            />
          ))}
        </MapView>
      </Sample>
    </Page>
  );
}
