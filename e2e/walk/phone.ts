import { setTimeout as wait } from 'node:timers/promises';
import type { Browser, Request, Route } from '@playwright/test';
import { shoppingDataOf } from '../../backend/server/sessions';
import config from '../../playwright.config';
import { markAsReturningCustomer, watchErrors } from '../fixtures';
import type { Shop } from '../shop';
import { compareCustomer, type Difference, type Source, sources } from './comparisons';
import { readElements, Screen } from './screen';

/** Runs a change that the app doesn't notice until it reads the data again. */
type MakeRemoteChange = <Result>(change: () => Promise<Result>) => Promise<Result>;

const networkFaults = {
  'the answer is lost': async (route: Route) => {
    await route.fetch();
    await route.abort();
  },
  'the request is lost': (route: Route) => route.abort(),
  'the request is late': async (route: Route) => {
    await wait(3000);
    await route.continue();
  },
  'the request fails on the phone, but arrives later': async (
    route: Route,
    makeRemoteChange: MakeRemoteChange,
  ) => {
    const { request } = route.request().frame().page().context();
    await route.abort();
    await wait(4000);
    await makeRemoteChange(() => request.fetch(route.request()));
  },
};

const requestKinds = {
  order: (request: Request) => request.url().endsWith('/order/v3/commit'),
  change: (request: Request) => request.method() !== 'GET',
  read: (request: Request) => request.method() === 'GET',
};

type RequestKind = keyof typeof requestKinds;
type NetworkFault = keyof typeof networkFaults;
export const requestKindNames = Object.keys(requestKinds) as RequestKind[];
export const networkFaultNames = Object.keys(networkFaults) as NetworkFault[];

/** Runs in the page. Reports alerts and the order number on the confirmation page, even if they show only briefly. */
const watchMessages = `let last = '';
setInterval(() => {
  const elements = [...document.querySelectorAll('[role=alertdialog], [data-testid=orderConf-orderNumber]')];
  const text = elements.map((element) => element.textContent).join('\\n');
  if (text && text !== last) onMessage(text);
  last = text;
}, 100);`;

export interface SentOrder {
  /** The last known content of the screen when the order was sent. */
  screen: Screen;
  /** When the app last read the order before it sent it. */
  readAt: number;
  isAnswered: boolean;
}

interface PhoneEvents {
  onMessage: (text: string) => void;
  onOrderSent: (order: SentOrder) => void;
  onPageError: (error: Error) => void;
}

/** Opens the app in a browser, and compares its screens with the back end. */
export async function openPhone(
  browser: Browser,
  { backEnd }: Shop,
  { onMessage, onOrderSent, onPageError }: PhoneEvents,
) {
  const { world, sessions } = backEnd.state;
  const context = await browser.newContext({ ...config.use, deviceScaleFactor: 1, baseURL: backEnd.url });
  context.setDefaultTimeout(8000);
  await context.exposeFunction('onMessage', onMessage);
  await context.addInitScript(markAsReturningCustomer);
  await context.addInitScript(watchMessages);
  const page = await context.newPage();

  let screen = new Screen([]);
  let sentOrder: SentOrder | undefined;
  let sessionId = '';

  let remoteChanges = 0;
  let lastRemoteChangeAt = 0;
  const makeRemoteChange: MakeRemoteChange = async (change) => {
    remoteChanges += 1;
    try {
      return await change();
    } finally {
      remoteChanges -= 1;
      lastRemoteChangeAt = Date.now();
    }
  };
  /** Infinity during a remote change, and 0 before the first one. */
  const getLastRemoteChange = () => (remoteChanges > 0 ? Infinity : lastRemoteChangeAt);

  let requestsInFlight = 0;
  let lastRequestEventAt = Date.now();
  const countRequest = (request: Request, change: 1 | -1) => {
    if (!request.url().includes('/ecomm/')) return;
    requestsInFlight += change;
    lastRequestEventAt = Date.now();
  };
  /** When the app last read each source. After a failed read, its data may be stale. */
  const readAt = new Map<Source, number>();
  const getReadTime = (source: Source) => readAt.get(source) ?? 0;
  const noteRead = (request: Request, time: number) => {
    for (const [source, url] of Object.entries(sources))
      if (request.method() === 'GET' && url.test(request.url())) readAt.set(source as Source, time);
  };

  watchErrors(context, onPageError);
  page.on('request', (request) => {
    countRequest(request, 1);
    noteRead(request, Date.now());
    // The app sends its cookies in a header of its own, so the browser doesn't know them.
    sessionId = /JSESSIONID=([^;]+)/.exec(request.headers()['x-app-cookie'] ?? '')?.[1] ?? sessionId;
    if (!requestKinds.order(request)) return;
    sentOrder = { screen, readAt: getReadTime('openOrder'), isAnswered: false };
    onOrderSent(sentOrder);
  });
  page.on('response', (response) => {
    if (sentOrder && requestKinds.order(response.request())) sentOrder.isAnswered = true;
  });
  page.on('requestfinished', (request) => countRequest(request, -1));
  page.on('requestfailed', (request) => {
    countRequest(request, -1);
    noteRead(request, -1);
  });

  const updateScreen = async () => {
    screen = new Screen(await readElements(page));
  };

  async function compareWithBackEnd(): Promise<Difference[]> {
    await updateScreen();
    const session = sessions.byId.get(sessionId);
    if (!session) return [{ source: 'customer', text: `The back end has no session “${sessionId}”` }];
    return compareCustomer(screen, shoppingDataOf(session), world, session.customer);
  }

  return {
    page,
    updateScreen,
    makeRemoteChange,
    getLastRemoteChange,
    /**
     * Waits until no request is in flight, and returns the differences between the screen and the back end. Data that
     * the app hasn't read since the last remote change may be stale, and doesn't count.
     */
    async findContradictions() {
      const end = Date.now() + 8000;
      while ((requestsInFlight > 0 || Date.now() < lastRequestEventAt + 500) && Date.now() < end)
        await wait(50);
      for (let tries = 0; ; tries++) {
        const differences = (await compareWithBackEnd()).filter(
          ({ source }) => getReadTime(source) >= getLastRemoteChange(),
        );
        if (differences.length === 0) return [];
        if (tries === 5) return differences.map(({ text }) => text);
        await wait(1000);
      }
    },
    disturbNextRequest(kind: RequestKind, fault: NetworkFault) {
      let isDone = false;
      return page.route('**/ecomm/**', (route) => {
        if (isDone || !requestKinds[kind](route.request())) return route.fallback();
        isDone = true;
        return networkFaults[fault](route, makeRemoteChange).catch(() => undefined); // the page may be closed by then
      });
    },
    close: () => context.close(),
  };
}
