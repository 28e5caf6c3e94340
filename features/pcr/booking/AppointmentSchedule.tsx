import dayjs from 'dayjs';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { tavroRailsApi } from '@/api/rails';
import type { TestSlot } from '@/api/rails/checkPCR';
import { inJapan } from '@/app/helpers/japanTime';
import { dayAvailability, takenOf, type SlotAvailability } from '@/app/helpers/slotAvailability';
import { openRoute, type ScreenProps } from '@/app/navigation';
import { resultOf } from '@/app/reply';
import { useAuth } from '@/app/stores/auth';
import { useCheckPCR } from '@/app/stores/checkPCR';
import { useLoaded } from '@/app/useLoaded';
import { useToday } from '@/app/useReturn';
import { IMLocalized } from '@/i18n/IMLocalized';
import { useLanguage } from '@/i18n/useScreenTexts';
import { showAlert } from '@/platform/alert';
import { GradientButton } from '@/ui/GradientButton';
import { Loading } from '@/ui/Loading';
import { MonthCalendar } from '@/ui/MonthCalendar';
import { PageList } from '@/ui/PageList';
import { Screen } from '@/ui/Screen';
import { SlotCard } from '@/ui/SlotCard';
import { primaryTheme } from '@/ui/theme';
import { ThemedText } from '@/ui/ThemedText';
import { TitleHeader } from '@/ui/TitleHeader';
import { dateTimeOf } from './dateTimeOf';
import { VenueValue } from './VenuePage';

type Props = ScreenProps<'PCRCheck/AppointmentSchedule'>;

/** In Japanese time. Of `start_time` only the hour counts: servers may write it with another day. */
const startOf = ({ date, start_time }: TestSlot) => `${date}T${inJapan(start_time).format('HH:mm')}`;

/** The times at which a venue tests, from a chosen day on; left open overnight it begins with the new day. */
export function AppointmentSchedule(props: Props) {
  return <Schedule key={useToday()} {...props} />;
}

function Schedule({ route: { params } }: Props) {
  const { venueId, ...booking } = params;
  const { token } = useAuth().state;
  const language = useLanguage();
  const today = useToday();
  const [day, setDay] = useState(today);
  const [hasCalendar, setCalendar] = useState(false);
  const [marks, setMarks] = useState<Record<string, SlotAvailability>>({});

  const { value: slots, ...loading } = useLoaded(
    { venueId, day },
    ['booking'],
    async ({ venueId, day }, whileWanted) => {
      const reply = await whileWanted(tavroRailsApi.checkPCR.getSlotAppointmentByVenue(token, venueId, day));
      const found = resultOf(reply).slot_detail ?? [];
      setMarks((before) => ({ ...before, ...dayAvailability(found) }));
      return found;
    },
  );
  // Told once for a day, not each time that it is read anew.
  const isEmpty = slots?.length === 0;
  useEffect(() => {
    if (isEmpty)
      showAlert(IMLocalized('txt_app_name'), IMLocalized('txt_appointment_schedule_slot_empty_msg'));
  }, [isEmpty]);
  const texts = {
    unit: IMLocalized('txt_appointment_schedule_name'),
    reserve: IMLocalized('txt_appointment_schedule_reverse'),
    full: IMLocalized('txt_appointment_schedule_reverse_end'),
  };
  return (
    <Screen
      background="gray6"
      inlineHeader
      header={
        <TitleHeader back member={useCheckPCR().state.selectedPatientInfo}>
          {IMLocalized('txt_appointment_schedule_title')}
        </TitleHeader>
      }
    >
      <View style={styles.page}>
        <PageList
          column
          data={slots ?? []}
          keyExtractor={({ id }) => String(id)}
          ListHeaderComponent={
            <View style={[styles.card, styles.top]}>
              <VenueValue
                label={IMLocalized('txt_appointment_schedule_venue_name')}
                value={params.venueName}
              />
              {hasCalendar ? (
                <View style={styles.calendar}>
                  <MonthCalendar
                    marks={marks}
                    caption={(firstDay) => dayjs(firstDay).format('YYYY年M月')}
                    selectedColor={primaryTheme.color.gray6}
                    isShaded={(shown) => shown < today}
                    onSelect={setDay}
                  />
                </View>
              ) : (
                <GradientButton
                  size="s"
                  color="whiteOpacity"
                  textSize="s3"
                  onPress={() => setCalendar(true)}
                  style={styles.opener}
                >
                  {IMLocalized('txt_appointment_schedule_calendar_search')}
                </GradientButton>
              )}
            </View>
          }
          renderItem={({ item: slot }) => (
            <View style={styles.card}>
              <SlotCard
                title={slot.title}
                time={dateTimeOf(startOf(slot), language)}
                taken={takenOf(slot)}
                places={slot.max_slot_size}
                texts={texts}
                onReserve={() =>
                  openRoute('PCRCheck/ConfirmationOfReservation', {
                    ...booking,
                    scheduleSectionId: slot.id,
                    startTime: startOf(slot),
                    title: slot.title,
                  })
                }
              />
            </View>
          )}
          ListEmptyComponent={
            <View style={styles.card}>
              {slots ? (
                <ThemedText size="m1" weight="bold" color="gray3" align="center" style={styles.none}>
                  {IMLocalized('txt_appointment_schedule_slot_empty')}
                </ThemedText>
              ) : (
                <Loading {...loading} />
              )}
            </View>
          }
          ListFooterComponent={<View style={[styles.card, styles.bottom]} />}
        />
      </View>
    </Screen>
  );
}

const { l: corner } = primaryTheme.cornerRadius;

const styles = StyleSheet.create({
  page: { flex: 1 },
  // One white card around the whole list, which is drawn row by row.
  card: { paddingHorizontal: 16, backgroundColor: '#fff' },
  top: { paddingTop: 16, borderTopLeftRadius: corner, borderTopRightRadius: corner },
  bottom: { height: corner, borderBottomLeftRadius: corner, borderBottomRightRadius: corner },
  opener: { alignSelf: 'center', marginBottom: 16 },
  calendar: { marginBottom: 16, padding: 10, borderWidth: 2, borderColor: primaryTheme.color.gray2 },
  none: { paddingBottom: 24 },
});
