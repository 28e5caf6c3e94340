import { useState } from 'react';
import { formatISODate, getDateAfter } from '@/app/helpers/dates';
import { localeMonth } from '@/app/helpers/localeDates';
import type { SlotAvailability } from '@/app/helpers/slotAvailability';
import { MonthCalendar } from '@/ui/MonthCalendar';
import { SlotCard } from '@/ui/SlotCard';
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
      <Sample name="SlotCard" ground="#f2f2f2">
        {[3, 8, 10].map((taken) => (
          <SlotCard
            key={taken}
            title={
              taken === 3
                ? '午前の部（検査の30分前から飲食をお控えください。入口は建物の裏側です）'
                : '午後の部'
            }
            time="03月05日 09:30"
            taken={taken}
            places={10}
            texts={{ unit: '名', reserve: '予約する', full: '予約終了' }}
            onReserve={() => {}}
          />
        ))}
      </Sample>
    </Page>
  );
}
