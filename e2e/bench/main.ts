import { execFileSync } from 'node:child_process';
import path from 'node:path';
import { serve } from '@hono/node-server';
import { chromium, type Browser } from '@playwright/test';
import { Hono } from 'hono';
import type { AddressInfo } from 'node:net';
import { builtApp } from '../../backend/site/builtApp';
import { start } from '../../backend/start';
import config from '../../playwright.config';
import { describeStart } from './describeStart';

/**
 * How long the app's start takes, side by side with a bare page of the same framework: the figure that counts is the
 * ratio, which hardly depends on the machine. Both start with an empty cache, on a processor slowed 4 times.
 */
const STARTS = 9;
const SLOWED = 4;

interface Page {
  name: string;
  url: string;
  /** What must be there, uncovered, for the page to count as usable. */
  usable: string;
  /** Whether it answers: a tap at the first moment is timed, too. */
  answers: boolean;
}

const build = (folder: string, env: Record<string, string> = {}) =>
  execFileSync('npx', ['expo', 'export', '--platform', 'web', '--source-maps', '--output-dir', folder], {
    env: { ...process.env, EXPO_NO_TELEMETRY: '1', ...env },
    stdio: ['ignore', 'ignore', 'inherit'],
  });

const servePage = (folder: string, environment: Parameters<typeof builtApp>[0]) =>
  new Promise<{ url: string; stop: () => void }>((resolve) => {
    const app = new Hono().route('/', builtApp(environment, path.resolve(folder)));
    const server = serve({ fetch: app.fetch, port: 0, hostname: '127.0.0.1' }, ({ port }: AddressInfo) =>
      resolve({ url: `http://localhost:${port}`, stop: () => server.close() }),
    );
  });

async function measure(browser: Browser, { url, usable, answers }: Page) {
  const context = await browser.newContext({
    viewport: { width: 412, height: 915 },
    isMobile: true,
    hasTouch: true,
  });
  const page = await context.newPage();
  const devTools = await context.newCDPSession(page);
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: SLOWED });
  await page.addInitScript({ content: `globalThis.usableSelector = ${JSON.stringify(usable)};` });
  await page.addInitScript({ path: path.join(__dirname, 'noteUsable.js') });
  await page.goto(url, { waitUntil: 'commit' });
  const times = await page.waitForFunction((both) => {
    const { usableAfter, answeredAfter } = globalThis as { usableAfter?: number; answeredAfter?: number };
    return usableAfter && (answeredAfter ?? !both) ? { usableAfter, answeredAfter } : null;
  }, answers);
  const { usableAfter = Number.NaN, answeredAfter = Number.NaN } = (await times.jsonValue()) ?? {};
  await context.close();
  return { usableAfter, answeredAfter };
}

const median = (values: number[]) =>
  values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)] ?? Number.NaN;

/** What a tile made of the design system costs, beside one of the framework's own elements. */
async function compareTiles(browser: Browser, url: string) {
  const page = await browser.newPage();
  const devTools = await page.context().newCDPSession(page);
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: SLOWED });
  await page.goto(url);
  const found = await page.waitForFunction(
    () => (globalThis as { tileTimes?: Record<string, number[]> }).tileTimes,
    undefined,
    { timeout: 120_000 },
  );
  const times = (await found.jsonValue()) ?? {};
  await page.close();
  return ['mounted', 'redrawn'].map((how) => {
    const [kit, plain] = ['kit', 'plain'].map((name) => median(times[`${name} ${how}`] ?? []));
    return `${how} in ${kit?.toFixed(1)} ms, a plain one in ${plain?.toFixed(1)}`;
  });
}

async function main() {
  build('dist/web');
  build('dist/bare', { ENTRY: './e2e/bench/bare.tsx' });
  build('dist/tile', { ENTRY: './e2e/bench/tile.tsx' });
  const backEnd = await start(0);
  const bare = await servePage('dist/bare', backEnd.environment);
  const tile = await servePage('dist/tile', backEnd.environment);
  const browser = await chromium.launch(config.use?.launchOptions);
  const pages: Page[] = [
    { name: 'Bare page', url: bare.url, usable: '#root [dir]', answers: false },
    { name: 'Home', url: backEnd.url, usable: '[role="button"], [role="tab"]', answers: true },
  ];
  const times = new Map(pages.map(({ name }) => [name, [] as number[]]));
  const answers: number[] = [];
  // By turns, so that a busy moment of the machine meets both. The first round only warms up.
  for (let round = 0; round <= STARTS; round++)
    for (const page of pages) {
      const { usableAfter, answeredAfter } = await measure(browser, page);
      if (round === 0) continue;
      times.get(page.name)?.push(usableAfter);
      if (page.answers) answers.push(answeredAfter);
    }

  const [bareMs = 0, homeMs = 0] = pages.map(({ name }) => median(times.get(name) ?? []));
  for (const [name, all] of times)
    console.log(
      `${name}: ${Math.round(median(all))} ms (${Math.round(Math.min(...all))} to ${Math.round(Math.max(...all))})`,
    );
  console.log(`Start to a usable Home: ${(homeMs / bareMs).toFixed(2)} times a bare page`);
  console.log(`A tab that is tapped at that moment opens after ${Math.round(median(answers))} ms`);
  console.log(`A tile of the design system: ${(await compareTiles(browser, tile.url)).join('; ')}`);
  console.log(describeStart('dist/web'));

  await browser.close();
  bare.stop();
  tile.stop();
  await backEnd.stop();
}

void main();
