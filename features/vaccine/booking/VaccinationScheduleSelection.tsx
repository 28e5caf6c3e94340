import { StyleSheet } from 'react-native';
import { openRoute, type ScreenProps } from '@/app/navigation';
import { useScreenTexts } from '@/i18n/useScreenTexts';
import { ChevronDownIcon } from '@/ui/icons/ChevronDownIcon';
import { ThemedText } from '@/ui/ThemedText';
import { Touchable } from '@/ui/Touchable';
import { SlotList, useSlots } from './SlotList';
import { slotTexts } from './texts';

/** The next slots of a venue. */
export function VaccinationScheduleSelection({
  route: { params },
}: ScreenProps<'Vaccine/VaccinationScheduleSelection'>) {
  const { search } = useScreenTexts(slotTexts);
  const list = useSlots(params, '');
  return (
    <SlotList params={params} list={list}>
      <Touchable
        onPress={() => openRoute('Vaccine/VaccinationCalendarScheduleSelection', params)}
        style={styles.search}
      >
        <ThemedText size="s3" weight="bold" color="gray2" style={styles.text}>
          {search}
        </ThemedText>
        <ChevronDownIcon color="#4f4f4f" size={24} />
      </Touchable>
    </SlotList>
  );
}

const styles = StyleSheet.create({
  search: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    alignSelf: 'center',
    gap: 4,
    minWidth: 180,
    minHeight: 44,
    paddingHorizontal: 16,
    borderRadius: 16,
    backgroundColor: '#fff',
    boxShadow: '0 1px 6px rgba(0, 0, 0, 0.2)',
  },
  text: { flexShrink: 1 },
});
