/*
 * Breaks `exhaustive-deps`, because the effect reads `title` without listing it.
 */
import { useEffect } from 'react';

export function useTitle(title: string) {
  useEffect(() => {
    document.title = title;
  }, []);
}
