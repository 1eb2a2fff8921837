import { PHONE_MASK } from '@/components/kv-mobile-components/text-field/applyMask';
import { REQUEST_FAILED } from '@/core/constants';
import { isRejection } from '@/core/http/serviceErrors';
import type { SecurityQuestionKey } from '../api/rewardsAccountApi';

interface SecurityQuestion {
  label: string;
  key: SecurityQuestionKey;
  /** Used in the error message after a wrong answer. */
  name: string;
  minLength: number;
  maxLength: number;
  /** Set for numeric answers. */
  mask?: string;
}

export const SECURITY_QUESTION_ITEMS: SecurityQuestion[] = [
  {
    label: 'What is your phone number on file?',
    key: 'PHONE_NUMBER',
    name: 'phone number',
    minLength: PHONE_MASK.length,
    maxLength: PHONE_MASK.length,
    mask: PHONE_MASK,
  },
  {
    label: 'What is your zip code on file?',
    key: 'ZIP_CODE',
    name: 'zip code',
    minLength: 5,
    maxLength: 5,
    mask: '99999',
  },
  {
    label: 'What is the last name on file?',
    key: 'LAST_NAME',
    name: 'last name',
    minLength: 2,
    maxLength: 30,
  },
  {
    label: 'What is the first name on file?',
    key: 'FIRST_NAME',
    name: 'first name',
    minLength: 2,
    maxLength: 30,
  },
];

/** The error shown under the answer. Only a rejection by the back end means that the answer is wrong. */
export const getAnswerError = (question: SecurityQuestion | undefined, error: unknown) =>
  isRejection(error)
    ? `Sorry, we were unable to find a Rewards ID tied to this ${question?.name}. Please verify the information and try again.`
    : REQUEST_FAILED;
