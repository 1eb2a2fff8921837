/*
 * Holds the text, focus and error of a search field and starts a search by typed place or by the
 * phone's position. Typed text is validated first, and an invalid place leads to an error and an
 * analytics event instead of a search. The results are not kept here: onStartSearch hands over
 * callbacks into its owner's state, and the location search reports its progress, stores and
 * failures through them.
 */
import { useRef, useState } from 'react';
import { Keyboard, type TextInput } from 'react-native';
import { awaitAlert } from '@/components/kv-mobile-components/alerts/awaitAlert';
import { openKeyboard } from '@/platform/keyboard';
import {
  checkAndroidLocationPermission,
  hasLocationPermission,
  LOCATION_SEARCH_ANALYTICS,
  locationSearch,
  searchByText,
  type StoreSearch,
  TEXT_SEARCH_ANALYTICS,
  trackAnalyticsError,
} from './searchStores';
import { searchValidation } from './searchValidation';

const LOCATION_NOTICE =
  'Kestrova uses your location to find your local store for item pricing and item availability';
const LOCATION_DENIED =
  'Kestrova may not use your location. Allow it in the settings, or enter a city, state or Zip Code.';

async function explainLocation(): Promise<void> {
  if (await checkAndroidLocationPermission()) return;
  trackAnalyticsError(LOCATION_SEARCH_ANALYTICS, LOCATION_NOTICE, `${LOCATION_SEARCH_ANALYTICS} –`);
  await awaitAlert('Share your location', LOCATION_NOTICE, [{ text: 'next' }]);
}

export interface StoreSearchBarProps {
  /** Called just before a search. Returns the callbacks for its state. */
  onStartSearch: () => StoreSearch;
}

/** The state of the search field, and the searches that it starts. */
export function useSearchBar({ onStartSearch }: StoreSearchBarProps) {
  const input = useRef<TextInput>(null);
  const [text, setText] = useState('');
  const [isFocused, setFocused] = useState(false);
  const [isClearMode, setClearMode] = useState(false);
  const [error, setError] = useState<string>();

  const submit = (place: string) => {
    const message = searchValidation(place);
    setError(message);
    if (message) return trackAnalyticsError(TEXT_SEARCH_ANALYTICS, message, place);
    setClearMode(false);
    // Passes onStartSearch itself, not its result, so an invalid place has returned above without
    // resetting the results that are already shown.
    void searchByText(onStartSearch, place);
  };

  const searchByLocation = async () => {
    await explainLocation();
    const isAllowed = await hasLocationPermission();
    setClearMode(false);
    Keyboard.dismiss();
    setText('');
    setError(undefined);
    const { updateSearchText, updateSearchList, setLoading, onFailure } = onStartSearch();
    // Starting a search has just cut off the callbacks of the previous one, so a search that was
    // still running can no longer end its own loading state. That is why loading is switched off
    // here although this search never switched it on.
    if (!isAllowed) {
      setLoading(false);
      updateSearchList([]);
      return onFailure({ message: LOCATION_DENIED });
    }
    // A retry goes through the whole function again, so the permission is read afresh and
    // onStartSearch supplies new callbacks.
    await locationSearch(updateSearchText, setLoading, updateSearchList, (message) =>
      onFailure({ message, retry: () => void searchByLocation() }),
    );
  };

  return {
    input,
    text,
    setText,
    error,
    isFocused,
    isClearMode,
    placeholder: isFocused ? 'e.g. New York, NY or 10001' : 'Enter City, State or Zip Code',
    submit,
    searchByLocation,
    clear: () => {
      setText('');
      setError(undefined);
      // In a browser, the press has moved the focus to the button.
      openKeyboard(input.current);
    },
    onFocus: () => {
      setFocused(true);
      setClearMode(true);
      setError(undefined);
    },
    onBlur: () => {
      setFocused(false);
      setClearMode(false);
    },
  };
}
