import { useState } from 'react';
import { todayInJapan } from '@/app/helpers/japanTime';
import { localeMonth } from '@/app/helpers/localeDates';
import { dayAvailability } from '@/app/helpers/slotAvailability';
import type { ScreenProps } from '@/app/navigation';
import { useScreenTexts } from '@/i18n/useScreenTexts';
import { MonthCalendar } from '@/ui/MonthCalendar';
import { SlotList, useSlots } from './SlotList';
import { slotTexts } from './texts';

/** The slots of a venue from a chosen day on. */
export function VaccinationCalendarScheduleSelection({
  route: { params },
}: ScreenProps<'Vaccine/VaccinationCalendarScheduleSelection'>) {
  const { language } = useScreenTexts(slotTexts);
  const [date, setDate] = useState(todayInJapan);
  const list = useSlots(params, date);
  return (
    <SlotList params={params} list={list}>
      <MonthCalendar
        marks={dayAvailability(list.rows ?? [])}
        caption={(month) => localeMonth(month, language)}
        selectedColor="#82828233"
        isShaded={(day) => day >= todayInJapan() && !list.isFree(day)}
        isSelectable={list.isFree}
        onSelect={(day) => setDate(day.split('-').map(Number).join('-'))}
      />
    </SlotList>
  );
}
