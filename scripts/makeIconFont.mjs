// Creates the app's icon font. The output is always the same: node --import tsx scripts/makeIconFont.mjs [file.ttf]
import { readFileSync, writeFileSync } from 'node:fs';
import { Readable } from 'node:stream';
import { fileURLToPath } from 'node:url';
import { SVGIcons2SVGFontStream } from 'svgicons2svgfont';
import svg2ttf from 'svg2ttf';
import sfnt from 'svg2ttf/lib/sfnt.js';
import { KVIconList } from '../src/components/kv-mobile-components/icons/KVIconList.ts';
import { carWithBadge } from '../src/design-system/icons/carWithBadge.ts';

const root = new URL('../', import.meta.url);
const family = 'kv-b2c-mapp-icons';

/** The line width, the same as in the icons of the design system. */
const WEIGHT = 2;

const write = ([x, y]) => `${Number(x.toFixed(3))} ${Number(y.toFixed(3))}`;

/**
 * The outline of a line through the points, because a font can't contain strokes. `quarters` rotates it by 90 degrees
 * each.
 */
function line(text, quarters = 0) {
  const points = text.split(' ').map((point) => {
    let [x, y] = point.split(',').map(Number);
    for (let turn = 0; turn < quarters; turn++) [x, y] = [24 - y, x];
    return [x, y];
  });
  // The unit vectors at right angles to each segment.
  const normals = points.slice(1).map(([x, y], index) => {
    const [fromX, fromY] = points[index];
    const length = Math.hypot(x - fromX, y - fromY);
    return [(y - fromY) / length, (fromX - x) / length];
  });
  const getEdge = (side) =>
    points.map(([x, y], index) => {
      const before = normals[index - 1] ?? normals[index];
      const after = normals[index] ?? before;
      const reach = (side * WEIGHT) / 2 / (1 + before[0] * after[0] + before[1] * after[1]);
      return [x + (before[0] + after[0]) * reach, y + (before[1] + after[1]) * reach];
    });
  return `M${[...getEdge(1), ...getEdge(-1).reverse()].map(write).join('L')}z`;
}

const caret = (quarters) => line('9,6 15,12 9,18', quarters);
const arrow = (quarters) => line('4,12 18,12', quarters) + line('12.5,5.5 19,12 12.5,18.5', quarters);
const cross = line('5.5,5.5 18.5,18.5') + line('5.5,5.5 18.5,18.5', 1);
const plus = line('4,12 20,12') + line('4,12 20,12', 1);

const magnifier =
  'M10 2.5a7.5 7.5 0 1 1 0 15 7.5 7.5 0 1 1 0-15M10 4.5a5.5 5.5 0 1 0 0 11 5.5 5.5 0 1 0 0-11' +
  line('14.3,14.3 20.8,20.8');
/** A folded map with a pin cut out. */
const mapWithPin =
  'M2 5L8.5 2.5 15.5 5 22 2.5V19L15.5 21.5 8.5 19 2 21.5z' +
  'M12 5.8A4.2 4.2 0 0 0 7.8 10C7.8 13.1 12 17.6 12 17.6S16.2 13.1 16.2 10A4.2 4.2 0 0 0 12 5.8z' +
  'M12 8.4a1.6 1.6 0 1 1 0 3.2 1.6 1.6 0 1 1 0-3.2z';

const material = (name) => {
  const svg = readFileSync(new URL(`node_modules/@mdi/svg/svg/${name}.svg`, root), 'utf8');
  return svg.match(/ d="([^"]+)"/)[1];
};

/** Each drawing has a size of 24 by 24. */
const drawings = {
  mfArrowRight: arrow(0),
  barcode: material('barcode'),
  storeAd: material('storefront'),
  phone: material('phone'),
  locationMap: mapWithPin,
  truck: material('car-lifted-pickup'),
  tools: material('tools'),
  performance: material('speedometer'),
  accessoriesExterior: material('tire'),
  chemicals: material('spray-bottle'),
  battery: material('car-battery'),
  accessoriesInterior: material('steering'),
  vehicle: material('car'),
  location: material('map-marker'),
  home: material('home'),
  mfArrowDown: arrow(1),
  shoppingCart: material('cart'),
  mfArrowUp: arrow(3),
  mfArrowLeft: arrow(2),
  mfAlert: material('alert-circle'),
  mfInfo: material('information'),
  mfSuccess: material('check-circle'),
  mfWarning: material('alert'),
  shop: material('store'),
  micFilled: material('microphone'),
  wifiOff: material('wifi-off'),
  phoneAndroid: material('cellphone'),
  sendAndroid: material('send'),
  micMute: material('microphone-off'),
  micOutline: material('microphone-outline'),
  shareAndroid: material('share-variant'),
  starFilled: material('star'),
  starHalf: material('star-half-full'),
  fullscreen: material('fullscreen'),
  checkFilled: material('check-circle'),
  searchSuggest: material('arrow-top-left'),
  arrowForwardAndroid: arrow(0),
  addAndroid: plus,
  star: material('star-outline'),
  caretDownIos: caret(1),
  caretRight: caret(0),
  caretLeft: caret(2),
  caretUp: caret(3),
  myLocation: material('crosshairs-gps'),
  infoOutlineAndroid: material('information-outline'),
  flashOffAndroid: material('flash-off'),
  flashAndroid: material('flash'),
  infoFilledAndroid: material('information'),
  closeAndroid: cross,
  moreAndroid: material('dots-vertical'),
  menuAndroid: line('3,6 21,6') + line('3,12 21,12') + line('3,18 21,18'),
  addIos: plus,
  addBoxIos: material('plus-box-outline'),
  closeFilled: material('close-circle'),
  caretBackIos: caret(2),
  shareIos: material('export-variant'),
  searchIos: magnifier,
  bookmarkIos: material('bookmark'),
  refreshIos: material('refresh'),
  profile: material('account'),
  more: material('dots-horizontal'),
  informationIos: material('information-outline'),
  composeIos: material('square-edit-outline'),
  closeIos: cross,
  addCircle: material('plus-circle'),
  check: line('3.5,12.5 9,18 20.5,6.5'),
  checkcircleOutline: material('check-circle-outline'),
  chaptersIos: material('format-list-bulleted'),
  sort: material('sort'),
  barcodeScan: material('barcode-scan'),
  vehicleSet: carWithBadge('M13.97 7.53L15.2 8.76L18.13 5.83L19.47 7.17L15.2 11.44L12.63 8.87z'),
  arrowBackAndroid: arrow(2),
  searchAndroid: magnifier,
  locationOff: material('map-marker-off'),
  listTimer: material('clipboard-text-clock'),
  mailInRebate: material('email-seal'),
  ndd: material('truck-fast'),
  noPhoto: material('camera-off'),
  funnel: material('filter'),
};

const names = Object.keys(KVIconList).filter((name) => Number.isNaN(Number(name)));
const undrawn = names.filter((name) => !drawings[name]);
if (undrawn.length) throw new Error(`No drawing for ${undrawn.join(', ')}.`);

// The default line gap moves all icons down from their centre.
sfnt.Font.prototype.int_lineGap = 0;

const font = new SVGIcons2SVGFontStream({
  fontName: family,
  fontHeight: 1024,
  descent: 0,
  normalize: true,
  // Centred by their outlines, not by their 24 by 24 box.
  centerHorizontally: true,
  centerVertically: true,
});
let svg = '';
font.on('data', (part) => (svg += part));
font.on('end', () => {
  const { buffer } = svg2ttf(svg, {
    ts: 0,
    description: 'Icons of the shopping app',
    url: '',
    copyright: 'Most outlines: Material Design Icons by Pictogrammers, Apache License 2.0',
  });
  writeFileSync(process.argv[2] ?? fileURLToPath(new URL(`assets/fonts/${family}.ttf`, root)), buffer);
});
for (const name of names) {
  const glyph = Readable.from([`<svg viewBox="0 0 24 24"><path d="${drawings[name]}"/></svg>`]);
  glyph.metadata = { name, unicode: [String.fromCodePoint(KVIconList[name])] };
  font.write(glyph);
}
font.end();
