import { setTimeout as wait } from 'node:timers/promises';
import type { Browser, Request, Route } from '@playwright/test';
import { belongingsOf } from '../../backend/server/sessions';
import config from '../../playwright.config';
import { markAsReturningCustomer } from '../fixtures';
import type { Shop } from '../shop';
import { type Facts, findDifferences, readBooks, readScreen } from './facts';

/** What the network may do to a request. */
const mishaps = {
  'the answer is lost': async (route: Route) => {
    await route.fetch();
    await route.abort();
  },
  'the request is lost': (route: Route) => route.abort(),
  'the request is late': async (route: Route) => {
    await wait(3000);
    await route.continue();
  },
  'the request arrives after the phone has given it up': async (route: Route) => {
    const { request } = route.request().frame().page().context();
    await route.abort();
    await wait(4000);
    await request.fetch(route.request());
  },
};

const kinds = {
  'of an order': (request: Request) => request.url().endsWith('/order/v3/commit'),
  'of a change': (request: Request) => request.method() !== 'GET',
  'of a question': (request: Request) => request.method() === 'GET',
};

type Kind = keyof typeof kinds;
type Mishap = keyof typeof mishaps;
export const kindNames = Object.keys(kinds) as Kind[];
export const mishapNames = Object.keys(mishaps) as Mishap[];

/** Tells what comes as an alert, or as the number on the page that says thanks, however short a time it is there. */
const watchTexts = `let last = '';
setInterval(() => {
  const texts = [...document.querySelectorAll('[role=alertdialog], [data-testid=orderConf-orderNumber]')];
  const text = texts.map((one) => one.textContent).join('\\n');
  if (text && text !== last) hear(text);
  last = text;
}, 100);`;

interface Listener {
  hear: (text: string) => void;
  /** The order leaves, while the screen says this. */
  send: (shown: Partial<Facts>) => void;
  fail: (error: Error) => void;
}

/** The phone on which somebody shops, and what its screen says beside what the back end holds. */
export async function openPhone(browser: Browser, { backEnd }: Shop, { hear, send, fail }: Listener) {
  const { world, sessions } = backEnd.state;
  const context = await browser.newContext({ ...config.use, deviceScaleFactor: 1, baseURL: backEnd.url });
  context.setDefaultTimeout(8000);
  await context.exposeFunction('hear', hear);
  await context.addInitScript(markAsReturningCustomer);
  await context.addInitScript(watchTexts);
  const page = await context.newPage();

  let shown: Partial<Facts> = {};
  let underWay = 0;
  let changedAt = Date.now();
  /** When the phone last asked for its cart, and for its vehicle, store and rewards. */
  const readAt = { cart: 0, customer: 0 };
  const count = (request: Request, change: number) => {
    if (!request.url().includes('/ecomm/')) return;
    underWay += change;
    changedAt = Date.now();
  };
  page.on('pageerror', fail);
  page.on('request', (request) => {
    count(request, 1);
    if (request.url().endsWith('/order/v3/commit')) send(shown);
    if (request.url().endsWith('/order/v4/details')) readAt.cart = Date.now();
    if (request.url().endsWith('/page/header')) readAt.customer = Date.now();
  });
  page.on('requestfinished', (request) => count(request, -1));
  page.on('requestfailed', (request) => count(request, -1));

  const look = async () => {
    shown = await readScreen(page);
  };

  async function compare() {
    const cookies = await context.cookies();
    const session = sessions.byId.get(cookies.find(({ name }) => name === 'JSESSIONID')?.value ?? '');
    await look();
    return session ? findDifferences(shown, readBooks(belongingsOf(session), world, session.customer)) : [];
  }

  return {
    page,
    look,
    /**
     * What the screen says otherwise than the back end, once nothing is under way any more. What has changed elsewhere
     * at the time of the `news` it only has to know after it has asked.
     */
    async findContradictions(news: number) {
      const end = Date.now() + 8000;
      while ((underWay > 0 || Date.now() < changedAt + 500) && Date.now() < end) await wait(50);
      for (let tries = 0; ; tries++) {
        const differences = (await compare()).filter(
          (text) => readAt[/^(vehicle|store|balance)/.test(text) ? 'customer' : 'cart'] >= news,
        );
        if (differences.length === 0) return [];
        if (tries === 5) return differences;
        await wait(1000);
      }
    },
    /** The next request of the kind meets with it. */
    loseNext(kind: Kind, mishap: Mishap) {
      let isOver = false;
      return page.route('**/ecomm/**', (route) => {
        if (isOver || !kinds[kind](route.request())) return route.fallback();
        isOver = true;
        return mishaps[mishap](route).catch(() => undefined); // the page may be gone
      });
    },
    close: () => context.close(),
  };
}
