import { USER_TYPE } from '@/core/constants';

/** The account kind of a customer record, which counts from two less than the other replies do. */
export const cleanUserType = (user?: { userType?: number } | null): number =>
  user?.userType ? user.userType + 2 : USER_TYPE.GUEST;
