import { hoursAgo } from './time';

export function seedNotices() {
  return [
    {
      accountId: 1,
      id: 901,
      notifyable_type: 'CustomNotification',
      notifyable_id: 71,
      title: 'Tavroへようこそ。気になる症状は、いつでも医師にご相談ください。',
      created_at: hoursAgo(30),
      is_read: false,
      is_lock: false,
      has_attachment_flag: false,
    },
    {
      accountId: 1,
      id: 902,
      notifyable_type: 'CustomNotification',
      notifyable_id: 72,
      title: '寒暖差の大きい季節です。ご家族の体温を記録してみませんか。',
      created_at: hoursAgo(24 * 6),
      is_read: true,
      is_lock: false,
      has_attachment_flag: false,
    },
  ];
}
