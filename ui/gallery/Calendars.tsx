import { useState } from 'react';
import { formatISODate, getDateAfter } from '@/app/helpers/dates';
import { localeMonth } from '@/app/helpers/localeDates';
import type { SlotAvailability } from '@/app/helpers/slotAvailability';
import { MonthCalendar } from '@/ui/MonthCalendar';
import { ThemedText } from '@/ui/ThemedText';
import { Page } from './Page';
import { Sample } from './Sample';

const bands: SlotAvailability[] = ['open', 'filling', 'almostFull', 'full'];

export function Calendars() {
  const [day, setDay] = useState('');
  const inDays = (days: number) => formatISODate(getDateAfter(new Date(), days));
  const marks = Object.fromEntries(bands.map((band, index) => [inDays(index + 4), band]));
  return (
    <Page>
      <Sample name="MonthCalendar: the next three days can't be chosen, the four after them are marked">
        <MonthCalendar
          marks={marks}
          caption={localeMonth}
          selectedColor="#82828233"
          isShaded={(shown) => shown >= inDays(0) && shown <= inDays(3)}
          isSelectable={(shown) => shown > inDays(3)}
          onSelect={setDay}
        />
        <ThemedText>{day}</ThemedText>
      </Sample>
    </Page>
  );
}
