import { NavigationContext } from '@react-navigation/native';
import { Children, isValidElement, type ReactNode, useContext, useEffect } from 'react';
import { announceAlert } from '@/platform/screen-reader';

const getText = (content: ReactNode): string =>
  Children.toArray(content)
    .map((part) => {
      if (isValidElement<{ children?: ReactNode }>(part)) return getText(part.props.children);
      return typeof part === 'object' ? '' : part;
    })
    .join('');

/**
 * Speaks an alert on a phone when it appears or when its text changes. In a browser, the role "alert" does this. Alerts
 * on a covered screen aren't spoken.
 */
export function useSpokenAlert(content: ReactNode) {
  const navigation = useContext(NavigationContext);
  const text = getText(content);
  useEffect(() => {
    if (text && (navigation?.isFocused() ?? true)) announceAlert(text);
  }, [text, navigation]);
}
