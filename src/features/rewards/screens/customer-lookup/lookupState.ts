export type CustomerLookupState =
  | 'LOOKUP_FORM'
  | 'MANUAL_INPUT'
  | 'LOOKUP_SUCCESS_ONE_RESULT'
  | 'LOOKUP_SUCCESS_MULTI_RESULT'
  | 'LOOKUP_SUCCESS_NO_RESULT'
  | 'LOOKUP_FAILURE';

export type CustomerLookupTab = 'LOOKUP' | 'MANUAL_INPUT';

export interface LookupFormValues {
  lastName: string;
  phoneNumber: string;
  postalCode: string;
  email: string;
}

export const emptyForm: LookupFormValues = { lastName: '', phoneNumber: '', postalCode: '', email: '' };

export const toResultState = (totalCount = 0): CustomerLookupState => {
  if (totalCount === 1) return 'LOOKUP_SUCCESS_ONE_RESULT';
  return totalCount > 1 ? 'LOOKUP_SUCCESS_MULTI_RESULT' : 'LOOKUP_SUCCESS_NO_RESULT';
};

export const hasResults = (state: CustomerLookupState) =>
  state === 'LOOKUP_SUCCESS_ONE_RESULT' || state === 'LOOKUP_SUCCESS_MULTI_RESULT';
