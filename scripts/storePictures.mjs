// The pictures of the store pages: a storefront by day and in the evening, the weekly ad, and a phone that scans a
// barcode.
import { drawProduct } from '../backend/world/pictures/pictures.ts';
import { drawVehicle } from '../backend/world/pictures/vehicleBodies.ts';
import { word } from '../src/design-system/logos/compose.ts';

const orange = '#F26D0D';
const dark = '#202124';
const white = '#FFFFFF';

const draw = (width, height, content) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width * 2}" height="${height * 2}" viewBox="0 0 ${width} ${height}">${content}</svg>`;
const rect = (x, y, width, height, fill, radius = 0) =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${radius}" fill="${fill}"/>`;
const placePicture = (svg, x, y, width, height) =>
  svg.replace(/ width="[^"]*" height="[^"]*"/, ` x="${x}" y="${y}" width="${width}" height="${height}"`);
const product = (name, colours, x, y, size) =>
  placePicture(
    drawProduct(name, { name: '', colours })
      .replace(/<rect[^>]*fill="#FFFFFF"\/>/, '')
      .replaceAll('#EDEEF0', '#D6D6D6'),
    x,
    y,
    size,
    size,
  );

/** The shop's name with this width. `x` and `y` are its upper left corner. */
function writeName(x, y, width) {
  const name = word('KESTROVA', 20, white);
  const [{ path, scale }] = name.shapes;
  const zoom = width / name.width;
  return `<path fill="${white}" transform="translate(${x} ${y}) scale(${scale * zoom})" d="${path}"/>`;
}

/** A storefront from x 130 to 470, on the ground at y 250. */
const storefront = (sky, light, ground) => `
  ${rect(0, 0, 600, 340, sky)}
  ${rect(0, 250, 600, 90, ground)}
  ${rect(130, 118, 340, 132, '#4D4D4D')}
  ${rect(122, 104, 356, 50, orange, 3)}
  ${writeName(228, 116, 144)}
  ${[146, 216, 326, 396].map((x) => rect(x, 170, 58, 62, light, 2)).join('')}
  ${rect(282, 166, 36, 84, light, 2)}${rect(299, 166, 2, 84, '#4D4D4D')}
  ${rect(146, 210, 58, 3, '#A9AAA8')}${rect(396, 210, 58, 3, '#A9AAA8')}
  ${product('battery', [orange, dark], 152, 178, 40)}${product('oilJug', [orange, dark], 404, 176, 40)}`;
const pickup = placePicture(drawVehicle('pickup', 'orange'), 20, 214, 150, 72);
const sedan = placePicture(drawVehicle('midsize', 'white'), 440, 222, 140, 66);

const phone = (x, y, width, height, screen) =>
  rect(x, y, width, height, dark, 8) + rect(x + 5, y + 8, width - 10, height - 16, white, 3) + screen;
const bars = (x, y, height, colour) =>
  [0, 5, 9, 15, 19, 26, 30, 36, 41, 45]
    .map((left, index) => rect(x + left, y, index % 3 ? 2 : 3, height, colour))
    .join('');

export const storePictures = {
  // A white title is shown on the sky, and a card on the ground.
  StoreDetailsImage: draw(600, 300, storefront(dark, '#FFEDDF', '#3A3B3E')),
  // A wide picture with space for a white title at the lower left.
  storeImageCrop: draw(
    432,
    115.5,
    rect(0, 0, 432, 116, dark) +
      `<g transform="translate(130 -60) scale(0.62)">${storefront(dark, '#FFEDDF', '#3A3B3E')}${pickup}</g>` +
      rect(0, 95, 132, 21, '#3A3B3E'),
  ),
  storeImage: draw(600, 337.5, storefront('#FFEDDF', white, '#D6D6D6') + pickup + sedan),
  Barcode_Scanner: draw(
    160,
    110,
    rect(16, 30, 84, 68, orange, 4) +
      rect(26, 52, 64, 34, white, 2) +
      bars(34, 58, 22, dark) +
      phone(84, 8, 56, 96, bars(90, 40, 26, dark) + rect(89, 52, 46, 3, '#D52B1E')),
  ),
  'store-savings': draw(
    197,
    137,
    rect(0, 0, 197, 137, '#FFEDDF', 6) +
      `<g transform="rotate(-5 98 68)">${rect(38, 14, 122, 110, white, 3)}${rect(38, 14, 122, 24, orange, 3)}${writeName(48, 20, 62)}</g>` +
      product('oilJug', [orange, dark], 42, 42, 52) +
      product('brakeRotor', [orange, dark], 98, 38, 52) +
      rect(52, 100, 34, 10, dark, 2) +
      rect(108, 95, 34, 10, dark, 2),
  ),
};
