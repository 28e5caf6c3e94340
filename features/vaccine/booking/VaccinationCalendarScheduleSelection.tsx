import { useState } from 'react';
import { todayInJapan } from '@/app/helpers/dates';
import { localeMonth } from '@/app/helpers/localeDates';
import { dayAvailability } from '@/app/helpers/slotAvailability';
import type { ScreenProps } from '@/app/navigation';
import { useToday } from '@/app/useReturn';
import { useScreenTexts } from '@/i18n/useScreenTexts';
import { MonthCalendar } from '@/ui/MonthCalendar';
import { SlotList, useSlots } from './SlotList';
import { slotTexts } from './texts';

type Props = ScreenProps<'Vaccine/VaccinationCalendarScheduleSelection'>;

/** The slots of a venue from a chosen day on; left open overnight it begins with the new day. */
export function VaccinationCalendarScheduleSelection(props: Props) {
  return <SlotCalendar key={useToday()} {...props} />;
}

function SlotCalendar({ route: { params } }: Props) {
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
