import { useEffect } from 'react';
import { hideBootSplash } from '../hideBootSplash';

/** For screens that may be the first of a start. */
export function useHideBootSplash(): void {
  useEffect(() => {
    void hideBootSplash();
  }, []);
}
