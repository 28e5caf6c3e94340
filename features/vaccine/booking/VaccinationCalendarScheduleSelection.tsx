import { useState } from 'react';
import { formatISODate } from '@/app/helpers/dates';
import { localeMonth } from '@/app/helpers/localeDates';
import { dayAvailability } from '@/app/helpers/slotAvailability';
import type { ScreenProps } from '@/app/navigation';
import { useScreenTexts } from '@/i18n/useScreenTexts';
import { MonthCalendar } from '@/ui/MonthCalendar';
import { SlotList, useSlots } from './SlotList';
import { lastBlockedDay } from './slots';
import { slotTexts } from './texts';

/** The slots of a venue from a chosen day on. */
export function VaccinationCalendarScheduleSelection({
  route: { params },
}: ScreenProps<'VaccinationCalendarScheduleSelection'>) {
  const { language } = useScreenTexts(slotTexts);
  const [date, setDate] = useState(() => formatISODate(new Date()));
  const list = useSlots(params, date);
  const blocked = lastBlockedDay(params);
  return (
    <SlotList params={params} list={list}>
      <MonthCalendar
        marks={dayAvailability(list.rows ?? [])}
        caption={(firstDay) => localeMonth(firstDay, language)}
        selectedColor="#82828233"
        isShaded={(day) => blocked !== undefined && day >= formatISODate(new Date()) && day <= blocked}
        isSelectable={(day) => !blocked || day > blocked}
        onSelect={(day) => setDate(day.split('-').map(Number).join('-'))}
      />
    </SlotList>
  );
}
