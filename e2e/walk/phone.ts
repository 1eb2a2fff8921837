import { setTimeout as wait } from 'node:timers/promises';
import type { Browser, Request, Route } from '@playwright/test';
import { shoppingDataOf } from '../../backend/server/sessions';
import config from '../../playwright.config';
import { markAsReturningCustomer } from '../fixtures';
import type { Shop } from '../shop';
import { type Facts, findDifferences, readBackEnd, readScreen } from './facts';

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
  'the request fails on the phone, but arrives later': async (route: Route) => {
    const { request } = route.request().frame().page().context();
    await route.abort();
    await wait(4000);
    await request.fetch(route.request());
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

interface PhoneEvents {
  onMessage: (text: string) => void;
  /** Called when the app sends an order, with the last known content of the screen. */
  onOrderSent: (screen: Partial<Facts>, response: Promise<unknown>) => void;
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

  let screen: Partial<Facts> = {};
  let requestsInFlight = 0;
  let lastRequestEventAt = Date.now();
  /** When the app last read its cart, and when its vehicle, store and rewards. */
  const readAt = { cart: 0, customer: 0 };
  const countRequest = (request: Request, change: 1 | -1) => {
    if (!request.url().includes('/ecomm/')) return;
    requestsInFlight += change;
    lastRequestEventAt = Date.now();
  };
  page.on('pageerror', onPageError);
  page.on('request', (request) => {
    countRequest(request, 1);
    if (request.url().endsWith('/order/v3/commit')) onOrderSent(screen, request.response());
    if (request.url().endsWith('/order/v4/details')) readAt.cart = Date.now();
    if (request.url().endsWith('/page/header')) readAt.customer = Date.now();
  });
  page.on('requestfinished', (request) => countRequest(request, -1));
  page.on('requestfailed', (request) => countRequest(request, -1));

  const updateScreen = async () => {
    screen = await readScreen(page);
  };

  async function compareWithBackEnd() {
    const cookies = await context.cookies();
    const session = sessions.byId.get(cookies.find(({ name }) => name === 'JSESSIONID')?.value ?? '');
    await updateScreen();
    return session
      ? findDifferences(screen, readBackEnd(shoppingDataOf(session), world, session.customer))
      : [];
  }

  return {
    page,
    updateScreen,
    /**
     * Waits until no request is in flight, and returns the differences between the screen and the back end. Facts that
     * the app hasn't read since `otherPhoneActedAt` may be stale, and don't count.
     */
    async findContradictions(otherPhoneActedAt: number) {
      const end = Date.now() + 8000;
      while ((requestsInFlight > 0 || Date.now() < lastRequestEventAt + 500) && Date.now() < end)
        await wait(50);
      for (let tries = 0; ; tries++) {
        const differences = (await compareWithBackEnd()).filter(
          (text) =>
            readAt[/^(vehicle|store|rewardsBalance)/.test(text) ? 'customer' : 'cart'] >= otherPhoneActedAt,
        );
        if (differences.length === 0) return [];
        if (tries === 5) return differences;
        await wait(1000);
      }
    },
    disturbNextRequest(kind: RequestKind, fault: NetworkFault) {
      let isDone = false;
      return page.route('**/ecomm/**', (route) => {
        if (isDone || !requestKinds[kind](route.request())) return route.fallback();
        isDone = true;
        return networkFaults[fault](route).catch(() => undefined); // the page may be closed by then
      });
    },
    close: () => context.close(),
  };
}
