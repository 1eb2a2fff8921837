import { useCallback, useEffect, useRef, useState } from 'react';
import { announceSuggestions } from '@/components/kv-mobile-components/utilities/announceSuggestions';
import { latestAnswerOnly } from '@/core/latestOnly';
import { getSearchSuggestions } from '../../api/suggestionsApi';

const MIN_LETTERS = 3;
/** Longer than the time between two letters, and shorter than a pause in typing. */
const DEBOUNCE_MS = 200;

/** Loads suggestions while the customer types. Requests are debounced, and stale answers are dropped. */
export function useSuggestions() {
  const [suggestions, setSuggestions] = useState<readonly string[]>([]);
  const [startRequest] = useState(latestAnswerOnly);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  const clearSuggestions = useCallback(() => {
    clearTimeout(timer.current);
    // Makes answers stale that are still in flight.
    startRequest().acceptAnswer();
    setSuggestions([]);
  }, [startRequest]);

  // Clears them on unmount, so that a late answer isn't announced to screen readers.
  useEffect(() => clearSuggestions, [clearSuggestions]);

  const suggestFor = useCallback(
    (text: string) => {
      clearTimeout(timer.current);
      if (text === '') clearSuggestions();
      if (text.trim().length < MIN_LETTERS) return;
      timer.current = setTimeout(async () => {
        const request = startRequest();
        const answer = await getSearchSuggestions(text.trim());
        if (!request.acceptAnswer()) return;
        setSuggestions(answer.suggestions);
        announceSuggestions(answer.suggestions.length);
      }, DEBOUNCE_MS);
    },
    [startRequest, clearSuggestions],
  );

  return { suggestions, suggestFor, clearSuggestions };
}
