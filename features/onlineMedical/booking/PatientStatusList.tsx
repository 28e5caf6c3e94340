import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { AppointmentStatusEntry } from '@/api/rails/onlineMedical';
import { fullName, type PatientModel } from '@/api/rails/patientModel';
import { usePatients } from '@/app/stores/patients';
import { useSharedTablet } from '@/app/useSharedTablet';
import { IMLocalized } from '@/i18n/IMLocalized';
import { avatarImage } from '@/ui/avatarImage';
import { PageTurner } from '@/ui/PageTurner';
import { SearchInput } from '@/ui/SearchInput';
import { ShadowAvatar } from '@/ui/ShadowAvatar';
import { ThemedText } from '@/ui/ThemedText';
import { Touchable } from '@/ui/Touchable';
import { useKeyboardShown } from '@/ui/useKeyboardHeight';
import { AppointmentStatus, findMembers, PAGE_SIZE, statusOf, type MemberStatus } from './appointmentStatus';

interface Props {
  description: string;
  appointmentStatuses: readonly AppointmentStatusEntry[];
  /** The id is that of the member's appointment, if there is one. */
  onSelect: (member: PatientModel, status: AppointmentStatus, appointmentId?: number) => void;
}

const pills: Record<AppointmentStatus, [text: string, color: string]> = {
  [AppointmentStatus.AGREE]: ['参加可能', '#1AB759'],
  [AppointmentStatus.NO_RESERVATION]: ['予約可能', '#54A1C5'],
  [AppointmentStatus.RESERVATED]: ['次回予約日時', '#E93C3C'],
  [AppointmentStatus.NEED_REGISTER_INSURANCE]: ['保険証を登録してください', '#828282'],
};

/** The members who may use online care, each with what comes next. */
export function PatientStatusList({ description, appointmentStatuses, onSelect }: Props) {
  const offered = usePatients().state.patients.filter(
    ({ super_city_online_medical_available }) => super_city_online_medical_available === true,
  );
  // A colleague's appointment is nobody else's business.
  const isSharedTablet = useSharedTablet();
  const isKeyboardShown = useKeyboardShown();
  const [search, setSearch] = useState('');
  const [wantedPage, setPage] = useState(1);
  const { rows, page, pages, ...range } = findMembers(offered, search, wantedPage);
  const isLong = offered.length > PAGE_SIZE;
  const turns = {
    showPrevious: page > 1 ? () => setPage(page - 1) : undefined,
    showNext: page < pages ? () => setPage(page + 1) : undefined,
  };

  return (
    <>
      {!isKeyboardShown && (
        <ThemedText color="gray2" style={styles.description}>
          {description}
        </ThemedText>
      )}
      {isLong && (
        <SearchInput
          placeholder="名前で探す"
          onChangeText={(text) => {
            setSearch(text);
            setPage(1);
          }}
        />
      )}
      {isLong && !isKeyboardShown && <PageTurner {...turns} range={range} />}
      {rows.map((member) => {
        const { status, appointmentId, date } = statusOf(member, appointmentStatuses);
        return (
          <Touchable
            key={member.id}
            onPress={() => onSelect(member, status, appointmentId)}
            style={styles.row}
          >
            <ShadowAvatar size={40} image={avatarImage(member.profile_pic)} />
            <ThemedText weight="bold" color="gray2" style={styles.name}>
              {fullName(member)}
            </ThemedText>
            {!isSharedTablet && <StatusPill status={status} date={date} />}
          </Touchable>
        );
      })}
      {!rows.length && (
        <ThemedText color="gray10" align="center" style={styles.empty}>
          {IMLocalized('txt_no_data')}
        </ThemedText>
      )}
      {isLong && <PageTurner {...turns} />}
    </>
  );
}

function StatusPill({ status, date }: MemberStatus) {
  const [text, backgroundColor] = pills[status];
  return (
    <View style={[styles.pill, { backgroundColor }]}>
      <ThemedText size="s3" weight="bold" color="white" align="center">
        {date ? `${text}\n${date}` : text}
      </ThemedText>
    </View>
  );
}

const styles = StyleSheet.create({
  description: { marginBottom: 16 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 64,
    paddingVertical: 12,
    borderBottomWidth: 1,
    borderColor: '#f2f2f2',
  },
  name: { flex: 1, minWidth: 0 },
  pill: { maxWidth: '50%', paddingVertical: 6, paddingHorizontal: 12, borderRadius: 16 },
  empty: { marginVertical: 32 },
});
