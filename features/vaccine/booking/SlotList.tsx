import { useEffect, useEffectEvent, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { tavroRailsApi } from '@/api/rails';
import { takenOf } from '@/app/helpers/slotAvailability';
import { openRoute } from '@/app/navigation';
import { resultOf } from '@/app/reply';
import { useAuth } from '@/app/stores/auth';
import { usePages } from '@/app/usePages';
import { useToday } from '@/app/useReturn';
import { useScreenTexts } from '@/i18n/useScreenTexts';
import { PagedList } from '@/ui/PagedList';
import { Screen } from '@/ui/Screen';
import { SlotCard } from '@/ui/SlotCard';
import { ThemedText } from '@/ui/ThemedText';
import { TitleHeader } from '@/ui/TitleHeader';
import { useNotebook, useNotebookMember } from '../useNotebook';
import { dayNotice, freeDays, slotTime, type SlotRoute } from './slots';
import { slotTexts } from './texts';

/** The slots of a venue from a day on, or of any day, without those that are too early or too late for the dose. */
export function useSlots(params: SlotRoute, date: string) {
  const { token } = useAuth().state;
  const { venueId } = params;
  const today = useToday();
  const { rows, ...pages } = usePages(
    token && venueId ? { token, venueId, date, today } : undefined,
    ['booking'],
    async (asked, page) => {
      const reply = await tavroRailsApi.vaccinationData.getVaccinationSlotDetailsAPI(
        asked.token,
        asked.venueId,
        asked.date,
        page,
      );
      return { rows: resultOf(reply).slot_detail ?? [], next_page: reply.data.next_page ?? 0 };
    },
  );
  // Without the notebook nobody knows how long the dose has to wait.
  const { notebook, failure, reload = pages.retry } = useNotebook();
  const days = freeDays(params, notebook);
  const isFree = (day: string) => (!days.first || day >= days.first) && (!days.last || day <= days.last);
  const open = notebook && rows?.filter((slot) => isFree(slot.date));

  // After the last day there is nothing to look for.
  const hasMore = pages.hasMore && !rows?.some(({ date }) => days.last && date > days.last);
  const loadMore = () => hasMore && pages.loadMore();

  // A list that is still empty has no end to scroll to.
  const goOn = useEffectEvent(loadMore);
  const isStillEmpty = open?.length === 0 && !pages.isLoading;
  useEffect(() => {
    if (isStillEmpty) goOn();
  }, [isStillEmpty]);
  return {
    ...pages,
    hasMore,
    loadMore,
    ...(!notebook && { failure, retry: reload }),
    rows: open,
    days,
    isFree,
  };
}

interface Props {
  params: SlotRoute;
  list: ReturnType<typeof useSlots>;
  /** Stands between the venue's name and the slots. */
  children: ReactNode;
}

/** A screen of slots, each of which can be booked. */
export function SlotList({ params, list, children }: Props) {
  const texts = useScreenTexts(slotTexts);
  const member = useNotebookMember();
  const { IntervalDaysNextVaccination, venueId, ...booking } = params;
  const { first, last } = list.days;

  return (
    <Screen
      header={
        <TitleHeader back member={member}>
          {texts.title}
        </TitleHeader>
      }
    >
      <PagedList
        pages={list}
        onEndReachedThreshold={0.2}
        empty={list.hasMore ? undefined : texts.emptyMessage}
        ListHeaderComponent={
          <View style={styles.head}>
            <ThemedText weight="bold" color="gray2" align="center">
              {params.venueName}
            </ThemedText>
            {first && (
              <Notice text={texts.nextVaccinationDate} day={first} dose={params.vaccinationFrequency} />
            )}
            {last && (
              <Notice text={texts.lastVaccinationDate} day={last} dose={params.vaccinationFrequency} />
            )}
            {children}
          </View>
        }
        renderItem={({ item }) => (
          <SlotCard
            title={item.title}
            time={slotTime(item, texts.language)}
            taken={takenOf(item)}
            places={item.max_slot_size}
            texts={{ unit: '名', reserve: texts.reservation, full: texts.reservationEnd }}
            onReserve={() => openRoute('Vaccine/ReservationConfirmation', { ...booking, recordItem: item })}
          />
        )}
      />
    </Screen>
  );
}

interface NoticeProps {
  text: string;
  dose: number;
  day: string;
}

function Notice({ text, dose, day }: NoticeProps) {
  const { language } = useScreenTexts(slotTexts);
  return (
    <ThemedText size="m1" weight="bold" color="gray2" align="center">
      {dayNotice(text, language, dose, day)}
    </ThemedText>
  );
}

const styles = StyleSheet.create({ head: { gap: 16, marginVertical: 16 } });
