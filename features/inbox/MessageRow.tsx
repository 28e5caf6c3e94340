import { memo, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { NotifyableType, UserNotification } from '@/api/rails/notifications';
import { localeDateTime } from '@/app/helpers/localeDates';
import { useLanguage } from '@/i18n/useScreenTexts';
import { CapsuleIcon } from '@/ui/icons/CapsuleIcon';
import { CommentsIcon } from '@/ui/icons/CommentsIcon';
import { HeartbeatIcon } from '@/ui/icons/HeartbeatIcon';
import { LockIcon } from '@/ui/icons/LockIcon';
import { NeedleIcon } from '@/ui/icons/NeedleIcon';
import { PencilIcon } from '@/ui/icons/PencilIcon';
import { primaryTheme } from '@/ui/theme';
import { ThemedText } from '@/ui/ThemedText';
import {
  ClipboardIcon,
  CouponTicketIcon,
  DocumentIcon,
  HospitalCrossIcon,
  OfficeBuildingIcon,
  ThermometerPlusIcon,
} from './icons';
import { decoded } from './NoticeParts';

interface Badge {
  ground: string;
  figure: ReactNode;
}

const { gray2, gray5, primary, red, blue } = primaryTheme.color;

const organisation: Badge = { ground: gray2, figure: <OfficeBuildingIcon size={21} color="white" /> };
const stressCheck: Badge = { ground: primary, figure: <HeartbeatIcon size={22} color="white" /> };
const consultation: Badge = { ground: blue, figure: <CommentsIcon size={18} color="white" /> };
const coupon: Badge = { ground: '#1AB759', figure: <CouponTicketIcon /> };
const other: Badge = { ground: gray5, figure: <CapsuleIcon size={21} color="white" /> };

const badges: Partial<Record<NotifyableType, Badge>> = {
  CompaniesUser: organisation,
  TemperatureDocument: organisation,
  MiniStressCheck: stressCheck,
  StressCheck: stressCheck,
  AttendBodyTemperatureBot: { ground: red, figure: <ThermometerPlusIcon color="white" /> },
  VaccinationReservation: { ground: blue, figure: <NeedleIcon size={20} color="white" /> },
  QuestionnaireRequestNotification: { ground: blue, figure: <PencilIcon size={20} color="white" /> },
  Consultation: consultation,
  ConsultationActivity: consultation,
  Coupon: coupon,
  Coupon_Used: coupon,
  PrivateDoctorNotification: { ground: '#C4C72A', figure: <HospitalCrossIcon /> },
  SuperCityNotification: { ground: '#2A98C7', figure: <ClipboardIcon /> },
};

interface Props {
  message: UserNotification;
  /** Stands before the row: its check box while several are chosen. */
  isClick?: ReactNode;
}

/** A notice of the inbox: its kind, its marks, its date and its title. Drawn anew only when it has changed itself. */
export const MessageRow = memo(function MessageRow({ message, isClick }: Props) {
  const language = useLanguage();
  const { title, created_at, is_read, is_lock, has_attachment_flag, notifyable_type } = message;
  const { ground, figure } = badges[notifyable_type] ?? other;
  return (
    <View style={styles.row}>
      {isClick}
      <View style={[styles.badge, { backgroundColor: ground }]}>{figure}</View>
      <View style={styles.text}>
        <View style={styles.marks}>
          {is_lock && <LockIcon size={14} color="gray3" />}
          {!is_read && <View style={styles.unread} />}
          <ThemedText color="gray4">{localeDateTime(created_at, language)}</ThemedText>
          {has_attachment_flag && (
            <View style={styles.attachment}>
              <DocumentIcon size={18} color="gray4" />
            </View>
          )}
        </View>
        <ThemedText size="m1" color="gray2" weight={is_read ? 'normal' : 'bold'}>
          {decoded(title)}
        </ThemedText>
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  badge: {
    width: 40,
    height: 40,
    marginEnd: 8,
    borderRadius: 20,
    alignItems: 'center',
    justifyContent: 'center',
  },
  text: { flex: 1 },
  marks: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  unread: { width: 12, height: 12, borderRadius: 6, backgroundColor: red },
  attachment: { marginStart: 6 },
});
