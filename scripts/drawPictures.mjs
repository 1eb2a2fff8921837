// Creates the app's bitmaps: one beside each .svg in the picture folders, in the size of the .svg, and those that
// show a logo or a product. Needs Chromium.
// node --import tsx scripts/drawPictures.mjs [part of a path]
import { readdirSync, readFileSync } from 'node:fs';
import path from 'node:path';
import { fileURLToPath } from 'node:url';
import { chromium } from '@playwright/test';
import { drawProduct } from '../backend/world/pictures/pictures.ts';
import { badge } from '../src/design-system/logos/compose.ts';
import { logoVariants } from '../src/design-system/logos/logoVariants.ts';
import { findBrowser } from './findBrowser.js';
import { shopPictures } from './shopPictures.mjs';
import { storePictures } from './storePictures.mjs';

const fileFilter = process.argv[2] ?? '';
const root = fileURLToPath(new URL('../', import.meta.url));
const folders = ['assets/images', 'src/components/kv-mobile-components/assets/images'];
const headline = readFileSync(
  `${root}node_modules/@expo-google-fonts/barlow-condensed/800ExtraBold/BarlowCondensed_800ExtraBold.ttf`,
  'base64',
);

const orange = '#F26D0D';
const inBrandColors = { ground: orange, letter: '#FFFFFF', nut: '#202124' };

/** A logo of the width `shownWidth`, in the centre of a canvas that may be larger. */
function drawLogo({ width, height, shapes }, shownWidth, canvas, ground = 'none') {
  const scale = shownWidth / width;
  const [canvasWidth, canvasHeight] = canvas ?? [shownWidth, Math.round(height * scale)];
  const left = (canvasWidth - shownWidth) / 2;
  const top = (canvasHeight - height * scale) / 2;
  const paths = shapes.map(
    (shape) =>
      `<path fill="${shape.color}" transform="translate(${shape.x} ${shape.y}) scale(${shape.scale})" d="${shape.path}"/>`,
  );
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${canvasWidth}" height="${canvasHeight}">
    <rect width="100%" height="100%" fill="${ground}"/>
    <g transform="translate(${left} ${top}) scale(${scale})">${paths.join('')}</g></svg>`;
}

const square = (side) => [side, side];
/** The drawing for each file. */
const pictures = {
  'assets/images/full-logo.png': drawLogo(logoVariants.full(), 543),
  'assets/images/app-icon.png': drawLogo(badge(100, inBrandColors), 1024 * 0.78, square(1024), orange),
  // Android cuts the icon to various shapes. Only the inner two thirds are always visible.
  'assets/images/adaptive-icon.png': drawLogo(
    badge(100, { ...inBrandColors, ground: 'none' }),
    600,
    square(1024),
  ),
  'assets/images/splash-icon.png': drawLogo(logoVariants.stacked(), 560, square(1024)),
  'assets/images/favicon.png': drawLogo(badge(100, inBrandColors), 48),
};

/** The category tiles of the home screen. They use the drawings of products. */
const tiles = {
  'fy21p0506-grid4-engine-oil-m': 'oilJug',
  'fy21p0506-grid4-oil-filter-m': 'oilFilter',
  'evergreen-grid4-Pads-v2-m': 'brakePads',
  'evergreen-grid4-rotors-m': 'brakeRotor',
  'evergreen-grid4-brakecalipers-m': 'brakeCaliper',
  'evergreen-grid4-performancebrake-m': 'brakePads',
  'evergreen-grid4-batteries-m': 'battery',
  'evergreen-grid4-O2-sensors-m': 'oxygenSensor',
  'evergreen-grid4-wipers-m': 'wiperBlade',
  'evergreen-grid4-Alternator-m': 'alternator',
  'evergreen-grid4-Starter-m': 'starter',
};
for (const [file, product] of Object.entries(tiles)) {
  const colours = file.includes('performance') ? ['#D52B1E', '#202124'] : [orange, '#202124'];
  pictures[`assets/images/featured_categories/${file}.jpg`] = drawProduct(product, { name: '', colours })
    .replace('width="660"', 'width="176"')
    .replace('height="660"', 'height="176"');
}
for (const [name, picture] of Object.entries(shopPictures))
  pictures[`assets/images/shopImages/${name}.png`] = picture;
for (const [name, picture] of Object.entries(storePictures))
  pictures[`assets/images/stores/${name}.png`] = picture;
for (const folder of folders)
  for (const file of readdirSync(root + folder, { recursive: true })) {
    if (!file.endsWith('.svg')) continue;
    const name = path.join(folder, file.slice(0, -'.svg'.length));
    pictures[name.endsWith('.jpg') ? name : `${name}.png`] = readFileSync(
      path.join(root, folder, file),
      'utf8',
    );
  }

const browser = await chromium.launch({ executablePath: findBrowser() });
const page = await browser.newPage();
for (const [file, svg] of Object.entries(pictures)) {
  if (!file.includes(fileFilter)) continue;
  await page.setContent(`<style>
    @font-face { font-family: KestrovaCondensedHeavy; src: url(data:font/ttf;base64,${headline}) }
    body { margin: 0 }
    svg { display: block }
  </style>${svg}`);
  await page.evaluate(() => document.fonts.ready);
  const [width, height] = await page.locator('body > svg').evaluate((drawing) => {
    const box = drawing.viewBox.baseVal;
    const size = ['width', 'height'].map((side) => Number(drawing.getAttribute(side)) || box[side]);
    [drawing.style.width, drawing.style.height] = size.map((side) => `${side}px`);
    return size;
  });
  await page.setViewportSize({ width, height });
  await page.screenshot({
    path: root + file,
    omitBackground: true,
    ...(file.endsWith('.jpg') && { type: 'jpeg', quality: 85 }),
  });
  console.log(file);
}
await browser.close();
