import { useRef, useState } from 'react';
import { Keyboard, type TextInput } from 'react-native';
import { trackEvent } from '@/analytics/reporting/trackEvent';
import { awaitAlert } from '@/components/kv-mobile-components/alerts/awaitAlert';
import { getErrorText } from '@/core/http/serviceErrors';
import { openKeyboard } from '@/platform/keyboard';
import { useKeyboardGone } from '@/platform/keyboard/useKeyboardGone';
import { fetchStoresBySearchText } from '../../api/storeApi';
import { checkAndroidLocationPermission } from '../../components/location';
import {
  hasLocationPermission,
  LOCATION_SEARCH_ANALYTICS,
  locationSearch,
  TEXT_SEARCH_ANALYTICS,
} from '../../components/storeActions';
import type { StoreRecord } from '../../state/storeRecords';
import { searchValidation } from './searchValidation';
import type { SearchFailure } from './useStoreSearch';

const LOCATION_NOTICE =
  'Kestrova uses your location to find your local store for item pricing and item availability';
const LOCATION_REFUSED =
  'Kestrova may not use your location. Allow it in the settings, or enter a city, state or Zip Code.';

export interface StoreSearchBarProps {
  updateSearchText: (text: string) => void;
  /** Called just before a search. The answer says whether that is still the newest one. */
  onStartSearch: () => () => boolean;
  updateSearchList: (stores: StoreRecord[]) => void;
  setLoading: (isLoading: boolean) => void;
  onFailure: (failure: SearchFailure) => void;
}

function trackAnalyticsError(
  method: typeof TEXT_SEARCH_ANALYTICS | typeof LOCATION_SEARCH_ANALYTICS,
  errorMsg: string,
  detail: string,
): void {
  const failure = { errorMsgType: 'Store Failure Search', errorMsg };
  trackEvent(
    'setStoreFailure',
    method === TEXT_SEARCH_ANALYTICS
      ? { ...failure, setStoreMethod: method, searchMethod: detail }
      : { ...failure, setStoreMethod: method, storeUsemyLocation: detail },
  );
}

async function explainLocation(): Promise<void> {
  if (await checkAndroidLocationPermission()) return;
  trackAnalyticsError(LOCATION_SEARCH_ANALYTICS, LOCATION_NOTICE, `${LOCATION_SEARCH_ANALYTICS} –`);
  await awaitAlert('Share your location', LOCATION_NOTICE, [{ text: 'next' }]);
}

/** The field in which the customer types a place, and its searches. */
export function useSearchBar(screen: StoreSearchBarProps) {
  const input = useRef<TextInput>(null);
  const [text, setText] = useState('');
  const [isFocused, setFocused] = useState(false);
  const [isClearMode, setClearMode] = useState(false);
  const [error, setError] = useState<string>();
  useKeyboardGone(() => input.current?.blur());

  /** What an older search still has to tell is dropped. */
  const startSearch = () => {
    const isNewest = screen.onStartSearch();
    const whileNewest =
      <Value>(tell: (value: Value) => void) =>
      (value: Value) => {
        if (isNewest()) tell(value);
      };
    return {
      updateSearchText: whileNewest(screen.updateSearchText),
      updateSearchList: whileNewest(screen.updateSearchList),
      setLoading: whileNewest(screen.setLoading),
      onFailure: whileNewest(screen.onFailure),
    };
  };

  const searchByText = async (place: string) => {
    const { updateSearchText, updateSearchList, setLoading, onFailure } = startSearch();
    updateSearchText(place);
    const query = place.replaceAll(' ', '');
    updateSearchList([]);
    setLoading(true);
    try {
      updateSearchList(await fetchStoresBySearchText(query));
    } catch (failure) {
      trackAnalyticsError(TEXT_SEARCH_ANALYTICS, (failure as Error).message || String(failure), query);
      onFailure({ message: getErrorText(failure), retry: () => void searchByText(place) });
    } finally {
      setLoading(false);
    }
  };

  const submit = (place: string) => {
    const message = searchValidation(place);
    setError(message);
    if (message) return trackAnalyticsError(TEXT_SEARCH_ANALYTICS, message, place);
    setClearMode(false);
    void searchByText(place);
  };

  const searchByLocation = async () => {
    await explainLocation();
    const isAllowed = await hasLocationPermission();
    setClearMode(false);
    Keyboard.dismiss();
    setText('');
    setError(undefined);
    if (!isAllowed) {
      screen.updateSearchList([]);
      return screen.onFailure({ message: LOCATION_REFUSED });
    }
    const { updateSearchText, setLoading, updateSearchList, onFailure } = startSearch();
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
      // In a browser the press has taken the focus.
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
