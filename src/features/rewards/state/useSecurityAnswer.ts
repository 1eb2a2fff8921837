import { useState } from 'react';
import { sanitizePhoneNumber } from '@/core/formatters';
import { validateSecurityQuestions } from '../api/rewardsAccountApi';
import { normalizeName } from './fieldRules';
import { SECURITY_QUESTION_ITEMS } from './securityQuestions';

/** The security question that a customer chooses and answers, to verify that a rewards account is theirs. */
export function useSecurityAnswer() {
  const [index, setIndex] = useState(-1);
  const [answer, setAnswer] = useState('');
  const question = SECURITY_QUESTION_ITEMS[index];

  return {
    index,
    question,
    choose: (chosen: number) => {
      if (chosen !== index) setAnswer('');
      setIndex(Math.max(chosen, 0));
    },
    answer,
    setAnswer,
    /** Rejects when the answer is wrong or can't be checked. */
    verify: async (rewardsId: string) => {
      if (!question) throw new Error('No question was chosen.');
      await validateSecurityQuestions({
        rewardsId,
        securityQuestionKey: question.key,
        securityAnswer: question.mask ? sanitizePhoneNumber(answer) : normalizeName(answer),
        isRegisterFlow: true,
      });
    },
  };
}
