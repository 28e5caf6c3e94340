import { StyleSheet, View } from 'react-native';
import type { ScreenProps } from '@/app/navigation';
import { FacilityInfo } from '@/ui/FacilityInfo';
import { FadeInImage } from '@/ui/FadeInImage';
import { pictureUrl } from '@/ui/pictureUrl';
import { FacilityPage } from './FacilityPage';

export function DrugstoreDetail({ route }: ScreenProps<'Location/DrugstoreDetail'>) {
  const { title, store_img, address, tel, work_start_time, work_end_time } = route.params.drugstore;
  const uri = pictureUrl(store_img);
  return (
    <FacilityPage
      picture={
        <View style={styles.frame}>{uri && <FadeInImage source={{ uri }} style={styles.image} />}</View>
      }
      name={title}
    >
      <FacilityInfo
        name={title}
        address={address}
        tel={tel}
        hours={[work_start_time, work_end_time]}
        between=" ~ "
      />
    </FacilityPage>
  );
}

const styles = StyleSheet.create({
  frame: {
    width: 106,
    height: 106,
    overflow: 'hidden',
    borderWidth: 5,
    borderColor: '#fff',
    borderRadius: 53,
    backgroundColor: '#d5d5d5',
  },
  image: { width: 96, height: 96 },
});
