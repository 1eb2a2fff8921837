import { NavigationContext } from '@react-navigation/native';
import { Children, isValidElement, type ReactNode, useContext, useEffect } from 'react';
import { announceAlert } from '@/platform/screen-reader';

const getWords = (content: ReactNode): string =>
  Children.toArray(content)
    .map((part) => {
      if (isValidElement<{ children?: ReactNode }>(part)) return getWords(part.props.children);
      return typeof part === 'object' ? '' : part;
    })
    .join('');

/**
 * Has a phone speak an alert as it comes up, or as its words change: the role alone does that only in a browser. What
 * comes up behind another screen is left to whoever gets there.
 */
export function useSpokenAlert(content: ReactNode) {
  const navigation = useContext(NavigationContext);
  const words = getWords(content);
  useEffect(() => {
    if (words && (navigation?.isFocused() ?? true)) announceAlert(words);
  }, [words, navigation]);
}
