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
import { median, type Figure, type Measurement } from './measurement';

/**
 * Measures how long a customer waits on a slow phone, and compares it with a baseline: the same with React Native
 * alone. The ratio hardly depends on the machine. Each file in measurements/ measures one thing.
 */
const ROUNDS = Number(process.env.ROUNDS ?? 5);
const CPU_SLOWDOWN = 4;

/** All measurements, or those whose names contain one of the words after `npm run bench --`. */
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

/** Runs a measurement once, with an empty cache. */
async function run(browser: Browser, { prepare, measure }: Measurement, url: string) {
  const context = await browser.newContext({ ...config.use, deviceScaleFactor: 1 });
  await context.addInitScript({ path: path.join(__dirname, 'watch.js') });
  const page = await context.newPage();
  if (prepare) {
    await page.goto(url);
    await prepare(page);
  }
  const devTools = await context.newCDPSession(page);
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: CPU_SLOWDOWN });
  if (!prepare) await page.goto(url, { waitUntil: 'commit' });
  const result = await measure(page);
  await context.close();
  return typeof result === 'number' ? { '': result } : result;
}

type Results = Map<Measurement, Record<string, Figure[]>>;

const getShop = (figure: Figure) => (typeof figure === 'number' ? figure : figure.shop);

/** The baseline of some figures: measured together with them, or by a measurement of its own. */
function getBaseline(results: Results, { baseline }: Measurement, figures: Figure[]): number | undefined {
  const measuredTogether = figures.flatMap((figure) => (typeof figure === 'number' ? [] : figure.baseline));
  const baselines =
    measuredTogether.length > 0 || !baseline
      ? measuredTogether
      : (results.get(baseline)?.[''] ?? []).map(getShop);
  return baselines.length > 0 ? median(baselines) : undefined;
}

const write = (figure = Number.NaN, digits = figure < 50 ? 1 : 0) =>
  (Number.isFinite(figure) ? figure.toFixed(digits) : '–').padStart(7);

function print(results: Results, measurements: Measurement[]) {
  console.log('  ratio   shop   base   in ms, on a CPU slowed 4 times');
  for (const measurement of measurements)
    for (const [part, figures] of Object.entries(results.get(measurement) ?? {})) {
      const shopFigures = figures.map(getShop);
      const [shop, baseline] = [median(shopFigures), getBaseline(results, measurement, figures)];
      const range = `(${write(Math.min(...shopFigures)).trim()} to ${write(Math.max(...shopFigures)).trim()})`;
      console.log(
        write(shop / (baseline || Number.NaN), 1),
        write(shop),
        write(baseline),
        ` ${measurement.name} ${part} ${range}`,
      );
    }
}

async function main() {
  const measurements = await findMeasurements();
  const allMeasurements = new Set(
    measurements.flatMap((measurement) => [measurement.baseline ?? [], measurement].flat()),
  );
  const backEnd = await start(0);
  build('dist/web');
  const urls = new Map([[undefined as string | undefined, backEnd.url]]);
  for (const { entry } of allMeasurements)
    if (entry && !urls.has(entry)) urls.set(entry, await open(entry, backEnd.environment));

  const browser = await chromium.launch(config.use?.launchOptions);
  const results: Results = new Map();
  // The measurements take turns, so that a busy moment of the machine affects all of them. The first round only warms
  // up.
  for (let round = 0; round <= ROUNDS; round++) {
    console.error(round === 0 ? 'Warming up' : `Round ${round} of ${ROUNDS}`);
    for (const measurement of allMeasurements) {
      const result = await run(browser, measurement, urls.get(measurement.entry)!);
      if (round === 0) continue;
      const figures = results.get(measurement) ?? {};
      for (const [part, figure] of Object.entries(result)) (figures[part] ??= []).push(figure);
      results.set(measurement, figures);
    }
  }

  print(results, measurements);
  console.log(describeStart('dist/web'));

  await browser.close();
  await backEnd.stop();
}

void main();
