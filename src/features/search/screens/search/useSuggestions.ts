import { useCallback, useEffect, useRef, useState } from 'react';
import { announceSuggestions } from '@/components/kv-mobile-components/utilities/announceSuggestions';
import { latestAnswerOnly } from '@/core/latestOnly';
import { getSearchSuggestions } from '../../api/suggestionsApi';

const FEWEST_LETTERS = 3;
/** Shorter than a pause for thought, longer than from one letter to the next. */
const PAUSE_MS = 200;

/** Suggestions that keep up with what is being typed: once for each pause, and never an older list over a newer one. */
export function useSuggestions() {
  const [suggestions, setSuggestions] = useState<readonly string[]>([]);
  const [ask] = useState(latestAnswerOnly);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  const clearSuggestions = useCallback(() => {
    clearTimeout(timer.current);
    // What is still on its way belongs to a text that is gone.
    ask().acceptAnswer();
    setSuggestions([]);
  }, [ask]);

  // What has been searched for has no use for suggestions, and nobody wants to hear of them.
  useEffect(() => clearSuggestions, [clearSuggestions]);

  const suggestFor = useCallback(
    (text: string) => {
      clearTimeout(timer.current);
      if (text === '') clearSuggestions();
      if (text.trim().length < FEWEST_LETTERS) return;
      timer.current = setTimeout(async () => {
        const request = ask();
        const answer = await getSearchSuggestions(text.trim());
        if (!request.acceptAnswer()) return;
        setSuggestions(answer.suggestions);
        announceSuggestions(answer.suggestions.length);
      }, PAUSE_MS);
    },
    [ask, clearSuggestions],
  );

  return { suggestions, suggestFor, clearSuggestions };
}
