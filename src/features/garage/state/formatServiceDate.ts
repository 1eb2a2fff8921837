import dayjs from 'dayjs';
import { readDay } from '@/core/days';

/** Back ends leave out the zeros of "03/07/2025". */
export const formatServiceDate = (date: string) => {
  const day = readDay(date);
  return day ? dayjs(day).format('MM/DD/YYYY') : '';
};
