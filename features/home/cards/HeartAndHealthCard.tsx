import { StyleSheet, View } from 'react-native';
import { FuriText } from '@/ui/FuriText';
import { PictureCard, type PictureCardProps } from './PictureCard';
import { useStartFlow, type Flow } from './useStartFlow';

interface Props extends PictureCardProps, Flow {
  /** Why the card leads nowhere now */
  disableTip: string;
}

/** The daily questions of a school, which has hours for them. */
export function HeartAndHealthCard({ goTo, diseaseList, disableTip, ...card }: Props) {
  const { title, color, disable, isShowFuri } = card;
  const start = useStartFlow({ goTo, diseaseList, title });
  return (
    <PictureCard
      {...card}
      isEven
      color={disable ? 'gray3' : color}
      hint={disable ? disableTip : undefined}
      onPress={start}
    >
      {disable && (
        <View style={styles.tip}>
          <FuriText text={disableTip} color="gray2" size="m1" weight="medium" showFuri={isShowFuri} />
        </View>
      )}
    </PictureCard>
  );
}

const styles = StyleSheet.create({
  tip: {
    alignSelf: 'flex-start',
    paddingVertical: 4,
    paddingHorizontal: 8,
    borderRadius: 4,
    backgroundColor: '#fff',
  },
});
