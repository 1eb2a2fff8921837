import { addBackListener, setBackFallback } from '.';

// A page with a history of two entries: the one before the app, and the app's.
const pages = {
  entries: [{ state: 'elsewhere' }, { state: null }] as { state: unknown }[],
  place: 1,
  get length() {
    return this.entries.length;
  },
  get state() {
    return this.entries[this.place]?.state;
  },
  pushState(state: unknown) {
    this.entries.splice(++this.place, Infinity, { state });
  },
  go(steps: number) {
    this.place += steps;
    if (this.place > 0) globalThis.dispatchEvent(new Event('popstate'));
  },
};

class KeyEvent extends Event {
  readonly key: string;
  constructor(type: string, { key }: { key: string }) {
    super(type);
    this.key = key;
  }
}

Object.assign(globalThis, {
  history: pages,
  KeyboardEvent: KeyEvent,
  document: { dispatchEvent: (event: Event) => globalThis.dispatchEvent(event) },
});

test('the newest listener that wants the press gets it, then the navigation, then the browser leaves', () => {
  const asked: string[] = [];
  const listen = (name: string, wantsIt: boolean) => () => {
    asked.push(name);
    return wantsIt;
  };
  let screens = 1;
  setBackFallback(() => {
    asked.push('navigation');
    return screens-- > 0;
  });
  const removeSheet = addBackListener(listen('sheet', true));
  addBackListener(listen('form', false));
  globalThis.dispatchEvent(new Event('pointerup'));

  pages.go(-1);
  expect(asked.splice(0)).toEqual(['form', 'sheet']);
  removeSheet();
  globalThis.dispatchEvent(new KeyEvent('keyup', { key: 'Escape' }));
  expect(asked.splice(0)).toEqual(['form', 'navigation']);

  pages.go(-1);
  expect(asked.splice(0)).toEqual(['form', 'navigation']);
  expect(pages.state).toBe('elsewhere');
});

test('with no page before it, the app waits at its first entry for the press that closes the window', () => {
  setBackFallback(() => false);
  pages.entries = [{ state: null }];
  pages.place = 0;
  globalThis.dispatchEvent(new Event('pageshow'));
  globalThis.dispatchEvent(new Event('pointerup'));
  pages.go(-1);
  expect(pages.place).toBe(0);
});
