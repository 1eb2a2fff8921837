import { dayjs } from '@/core/dayjs';

/** How long ago a review was written: "3 months ago". */
export const dateFormatter = (submissionTime: string): string => {
  const moment = dayjs(submissionTime, 'YYYY-MM-DDTHH:mm:ss.SSSZ');
  return moment.isValid() ? moment.fromNow() : '';
};
