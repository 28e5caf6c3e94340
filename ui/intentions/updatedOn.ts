import dayjs from 'dayjs';

export const updatedOn = (savedAt?: string) =>
  `最終更新日：${savedAt ? dayjs(savedAt).format('YYYY.MM.DD') : '-'}`;
