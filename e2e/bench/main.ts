import { execFileSync } from 'node:child_process';
import { readdirSync } from 'node:fs';
import type { AddressInfo } from 'node:net';
import path from 'node:path';
import { serve } from '@hono/node-server';
import { chromium, type Browser } from '@playwright/test';
import { Hono } from 'hono';
import { builtApp } from '../../backend/site/builtApp';
import { start } from '../../backend/start';
import config from '../../playwright.config';
import { describeStart } from './describeStart';
import { median, see, type Measurement } from './measurement';

/**
 * How long the shop takes on a slow phone, and how many times longer than the start of a bare page of the same framework
 * that is: this figure hardly depends on the machine. Each file in measurements/ measures one thing.
 */
const ROUNDS = Number(process.env.ROUNDS ?? 11);
const SLOWED = 4;

const barePage: Measurement = {
  name: 'Start of a bare page',
  entry: 'barePage.tsx',
  measure: (page) => see(page, { selector: '#root [dir]' }),
};

/** All, or those whose names hold one of the words behind `npm run bench --`. */
async function findMeasurements(): Promise<Measurement[]> {
  const folder = path.join(__dirname, 'measurements');
  const files = await Promise.all(readdirSync(folder).map((file) => import(path.join(folder, file))));
  const words = process.argv.slice(2).map((word) => word.toLowerCase());
  return files
    .map(({ measurement }: { measurement: Measurement }) => measurement)
    .filter(({ name }) => words.length === 0 || words.some((word) => name.toLowerCase().includes(word)));
}

function build(folder: string, entry?: string) {
  const env = { ...process.env, EXPO_NO_TELEMETRY: '1', ...(entry && { ENTRY: `./e2e/bench/${entry}` }) };
  const options = ['--platform', 'web', '--source-maps', '--output-dir', folder];
  execFileSync('npx', ['expo', 'export', ...options], { env, stdio: ['ignore', 'ignore', 'inherit'] });
}

/** Builds a page of the bench and serves it. */
async function open(entry: string, environment: Parameters<typeof builtApp>[0]) {
  const folder = `dist/${path.parse(entry).name}`;
  build(folder, entry);
  const app = new Hono().route('/', builtApp(environment, path.resolve(folder)));
  return new Promise<string>((resolve) => {
    const server = serve({ fetch: app.fetch, port: 0, hostname: '127.0.0.1' }, ({ port }: AddressInfo) =>
      resolve(`http://localhost:${port}`),
    );
    server.unref();
  });
}

/** Once, with an empty cache. */
async function run(browser: Browser, { prepare, measure }: Measurement, url: string) {
  const context = await browser.newContext({ ...config.use, deviceScaleFactor: 1 });
  await context.addInitScript({ path: path.join(__dirname, 'watch.js') });
  const page = await context.newPage();
  if (prepare) {
    await page.goto(url);
    await prepare(page);
  }
  const devTools = await context.newCDPSession(page);
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: SLOWED });
  if (!prepare) await page.goto(url, { waitUntil: 'commit' });
  const found = await measure(page);
  await context.close();
  return typeof found === 'number' ? { '': found } : found;
}

async function main() {
  const measurements = [barePage, ...(await findMeasurements())];
  const backEnd = await start(0);
  build('dist/web');
  const urls = new Map([[undefined as string | undefined, backEnd.url]]);
  for (const { entry } of measurements)
    if (entry && !urls.has(entry)) urls.set(entry, await open(entry, backEnd.environment));

  const browser = await chromium.launch(config.use?.launchOptions);
  const times = new Map<string, number[]>();
  // By turns, so that a busy moment of the machine meets all. The first round only warms up.
  for (let round = 0; round <= ROUNDS; round++)
    for (const measurement of measurements) {
      const found = await run(browser, measurement, urls.get(measurement.entry)!);
      for (const [part, time] of round > 0 ? Object.entries(found) : []) {
        const name = part ? `${measurement.name} ${part}` : measurement.name;
        times.set(name, [...(times.get(name) ?? []), time]);
      }
    }

  const unit = median(times.get(barePage.name) ?? []);
  for (const [name, all] of times) {
    const figures = [median(all), Math.min(...all), Math.max(...all)];
    const [typical = '', least, most] = figures.map((ms) => ms.toFixed(ms < 50 ? 1 : 0));
    const ratio = (median(all) / unit).toFixed(2);
    console.log(`${ratio.padStart(6)} ${typical.padStart(6)} ms  ${name} (${least} to ${most})`);
  }
  console.log(describeStart('dist/web'));

  await browser.close();
  await backEnd.stop();
}

void main();
