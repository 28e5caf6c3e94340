import { del, get, path, post } from '../client/call';
import { factory } from '../client/factory';
import {
  json,
  tokenAlways,
  tokenGiven,
  tokenIfGiven,
  tokenIfSet,
  type ApiEnvelope,
  type Id,
  type ResultsEnvelope,
  type Token,
} from './rows';

/** The kinds that the app knows; the server may send others. */
export type NotifyableType =
  | 'Consultation'
  | 'ConsultationActivity'
  | 'AttendBodyTemperatureBot'
  | 'AttendStressCheck'
  | 'MiniStressCheck'
  | 'StressCheck'
  | 'TemperatureDocument'
  | 'PrivateDoctorNotification'
  | 'SuperCityNotification'
  | 'CompaniesUser'
  | 'CustomNotification'
  | 'UserReferral'
  | 'VaccinationReservation'
  | 'QuestionnaireRequestNotification'
  | 'MentalCheckNotification'
  | 'SpecialTerm'
  | 'Coupon'
  | 'Coupon_Used';

export interface UserNotification {
  id: number;
  title: string;
  notification_text?: string;
  created_at: string;
  /** Of an interview offer ("StressCheck"): it was answered. */
  is_read: boolean;
  is_lock: boolean;
  /** In the trash. */
  is_deleted: boolean;
  notifyable_type: NotifyableType;
  /** The record that the notice is about. */
  notifyable_id: number;
  has_attachment_flag?: boolean;
}

export type NotificationPage = ResultsEnvelope<UserNotification[]> & { total_notifications?: number };

export interface DocumentNotice {
  message: string;
  date: string;
  attached_files?: { file_name?: string; file_path: string }[];
}

export interface CouponNotice {
  coupon: { discount_amount: number; drug_store_coupon?: { name: string } };
  drug_store_coupons?: {
    name: string;
    mobile_number?: string;
    address?: string;
    business_hours?: string;
    description?: string;
  }[];
}

type Selection = { notification_id: Id[] };

export const NotificationApiFactory = factory({
  /** `type`: 1 all, 2 important, 3 temperature check, 4 protected, 5 trash; without a type the key says "undefined". */
  getNotificationList: (token: Token, list: { page: number; type?: number }) =>
    get<NotificationPage>('/user_notifications', {
      query: [
        ['page', String(list.page)],
        ['type', String(list.type)],
      ],
      headers: tokenAlways(token, json),
    }),
  messageMarkAsReadMessage: (token: Token, selection: Selection) =>
    post<ApiEnvelope>('/user_notifications_multiple_read', {
      headers: tokenAlways(token),
      body: { json: selection },
      repeats: true,
    }),
  moveTrashMessage: (token: Token, selection: Selection) =>
    post<ApiEnvelope>('/user_notifications_multiple_delete', {
      headers: tokenAlways(token),
      body: { json: selection },
      repeats: 'notice',
    }),
  revertMessage: (token: Token, selection: Selection) =>
    post<ApiEnvelope>('/user_notifications_revert_multiple_delete', {
      headers: tokenAlways(token),
      body: { json: selection },
      repeats: 'notice',
    }),
  deleteMessage: (token: Token, selection: Selection) =>
    del<ApiEnvelope>(`/user_notifications/${selection.notification_id.map(encodeURIComponent).join(',')}`, {
      headers: tokenAlways(token),
      body: { json: selection },
      once: 'notice',
    }),
  deleteAllMessage: (token: Token) =>
    post<ApiEnvelope>('/user_notifications/destroy_all_deleted', {
      headers: tokenAlways(token, json),
      once: 'notice',
    }),
  getMessageListDetail: (token: Token, kind: NotifyableType, { id }: { id: Id }) => {
    const rest = { need: tokenGiven(token), headers: tokenAlways(token, json) };
    if (kind === 'PrivateDoctorNotification') {
      return get<ApiEnvelope<DocumentNotice>>(path`/private_doctor_notification/${id}`, rest);
    }
    const url = kind === 'SuperCityNotification' ? 'user_messages/super_city' : '/user_messages';
    const named = kind === 'SuperCityNotification' || kind === 'TemperatureDocument';
    return get<ApiEnvelope<DocumentNotice>>(url, { ...rest, query: named ? [['id', id]] : [] });
  },
  getMentalCheckMessageDetail: (token: Token, detail: { id: Id }) =>
    get<ApiEnvelope<{ title: string; message: string; company_name: string }>>(
      '/user_messages/mental_check',
      {
        need: tokenGiven(token),
        query: [['id', detail.id, 'set']],
        headers: tokenAlways(token, json),
      },
    ),
  getSpecialTermMessageDetail: (token: Token, detail: { id: Id }) =>
    get<ApiEnvelope<{ term_content: string }>>('/special_terms', {
      need: tokenGiven(token),
      query: [['id', detail.id]],
      headers: tokenAlways(token, json),
    }),
  getCouponMessageDetail: (token: Token, couponId: Id) =>
    get<ApiEnvelope<CouponNotice>>(path`coupons/${couponId}`, {
      need: tokenGiven(token),
      headers: tokenAlways(token, json),
    }),
  updateLockMessage: (token: Token, lock: { id: Id; is_lock: boolean }) =>
    post<ApiEnvelope>('user_notifications/update_lock', {
      headers: tokenAlways(token),
      body: { json: lock },
      repeats: 'notice',
    }),
});

/** Answers the offer of an interview with the company doctor. */
export const UserAnswerApiFactory = factory({
  postUserAnswer: (
    token: Token,
    answer: { question_text: string; answer_text: boolean; stress_check_id: number },
  ) =>
    post<ApiEnvelope>('/user_answers', {
      headers: tokenAlways(token),
      body: { json: answer },
      once: 'answer',
    }),
});

export const NotificationCountApiFactory = factory({
  getNotificationCount: (token: Token) => get('/notification_counts', { headers: tokenIfGiven(token) }),
});

export const UserNotificationsApiFactory = factory({
  getNotifyable: (token: Token, id: Id, notifyableId: Id) =>
    get(path`/user_notifications/${id}/notifyables/${notifyableId}`, { headers: tokenAlways(token, json) }),
  getUserNotifications: (token: Token) => get('/user_notifications', { headers: tokenIfGiven(token) }),
  getUserNotification: (token: Token, id: Id) =>
    get(path`/user_notifications/${id}`, { headers: tokenIfGiven(token) }),
  postMultipleRead: (token: Token, selection: Selection) =>
    post('/user_notifications_multiple_read', {
      headers: tokenIfSet(token),
      body: { json: selection },
      repeats: true,
    }),
  deleteUserNotification: (token: Token, id: Id) =>
    del(path`user_notifications/${id}`, { headers: { ...tokenIfSet(token), ...json }, once: 'notice' }),
  postMultipleDelete: (token: Token, selection: Selection) =>
    post('/user_notifications_multiple_delete', {
      headers: tokenIfSet(token),
      body: { json: selection },
      repeats: 'notice',
    }),
});
