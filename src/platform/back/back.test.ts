/*
 * Runs the browser's back handling against a small imitation of the history. Going back in it
 * raises `popstate`, which the code turns into Escape for the listeners and then the fallback. The
 * module keeps its listeners and index between the tests.
 */
import { addBackListener, setBackFallback } from '.';

// A browser history with two entries: another site, then the app.
const pages = {
  entries: [{ state: 'elsewhere' }, { state: null }] as { state: unknown }[],
  index: 1,
  get length() {
    return this.entries.length;
  },
  get state() {
    return this.entries[this.index]?.state;
  },
  // As in a browser, a new entry replaces those ahead of the current one.
  pushState(state: unknown) {
    this.entries.splice(++this.index, Infinity, { state });
  },
  go(steps: number) {
    this.index += steps;
    if (this.index > 0) globalThis.dispatchEvent(new Event('popstate'));
  },
};

class KeyEvent extends Event {
  readonly key: string;
  constructor(type: string, { key }: { key: string }) {
    super(type);
    this.key = key;
  }
}

// The import has already run, but the module reads these globals only later.
Object.assign(globalThis, {
  history: pages,
  KeyboardEvent: KeyEvent,
  document: { dispatchEvent: (event: Event) => globalThis.dispatchEvent(event) },
});

test('a press goes to the newest listener that handles it, then to the navigation, then leaves the app', () => {
  const called: string[] = [];
  const listen = (name: string, isHandled: boolean) => () => {
    called.push(name);
    return isHandled;
  };
  // The fallback returns true once, then false.
  let screens = 1;
  setBackFallback(() => {
    called.push('navigation');
    return screens-- > 0;
  });
  const removeSheet = addBackListener(listen('sheet', true));
  addBackListener(listen('form', false));
  // The first click adds ten entries, which moves the index from 1 to 11.
  globalThis.dispatchEvent(new Event('pointerup'));

  pages.go(-1);
  expect(called.splice(0)).toEqual(['form', 'sheet']);
  removeSheet();
  globalThis.dispatchEvent(new KeyEvent('keyup', { key: 'Escape' }));
  expect(called.splice(0)).toEqual(['form', 'navigation']);

  // The index is now 9 with `backIndex` 8, so leaving goes back 9 steps to the other site.
  pages.go(-1);
  expect(called.splice(0)).toEqual(['form', 'navigation']);
  expect(pages.state).toBe('elsewhere');
});

test('without an earlier page, the app stays at its first history entry', () => {
  setBackFallback(() => false);
  pages.entries = [{ state: null }];
  pages.index = 0;
  globalThis.dispatchEvent(new Event('pageshow'));
  globalThis.dispatchEvent(new Event('pointerup'));
  pages.go(-1);
  expect(pages.index).toBe(0);
});
