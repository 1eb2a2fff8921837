import { findFocusedRoute, getStateFromPath } from '@react-navigation/native';
import { linking } from './linking';
import { isOwnPage } from './webSite';

type LinkedState = NonNullable<ReturnType<typeof getStateFromPath>>;

const notFound = (path = ''): LinkedState => ({
  index: 1,
  routes: [{ name: 'Tab' }, { name: 'NotFound', path }],
});

/** A web page opens inside the app without showing its address, so it has to be one of ours. */
function isAllowed(state: LinkedState): boolean {
  const route = findFocusedRoute(state);
  if (route?.name !== 'WebViewModal') return true;
  const { source } = (route.params ?? {}) as { source?: unknown };
  return typeof source === 'string' && isOwnPage(source);
}

/** The screens that a link stands for; for one that the app doesn't know, the screen that says so. */
export function getLinkedState(url: string): LinkedState {
  const prefix = linking.prefixes.find((start) => url.startsWith(start));
  if (prefix === undefined) return notFound();
  const path = url.slice(prefix.length).replace(/#.*$/, '');
  const state = getStateFromPath(path, linking.config);
  return state && isAllowed(state) ? state : notFound(path);
}
