// The header pictures of the shop's departments: three of their products on a workbench.
import { drawProduct } from '../backend/world/pictures/pictures.ts';
import { drawVehicle } from '../backend/world/pictures/vehicleBodies.ts';

const WIDTH = 375;
const BENCH = 30;
const wall = '#FFEDDF';
const bench = '#E5E5E5';
const orange = ['#F26D0D', '#202124'];
const dark = ['#4D4D4D', '#F26D0D'];
const red = ['#D52B1E', '#202124'];

/** Removes the white background, and gives the shadow the colour that it has on the bench. */
const cutOut = (svg) => svg.replace(/<rect[^>]*fill="#FFFFFF"\/>/, '').replaceAll('#EDEEF0', '#D6D6D6');
const placePicture = (svg, x, y, width, height) =>
  svg.replace(/ width="[^"]*" height="[^"]*"/, ` x="${x}" y="${y}" width="${width}" height="${height}"`);
const toProduct = (name, colours, x, bottom, size) =>
  placePicture(cutOut(drawProduct(name, { name: '', colours })), x, bottom + size * 0.08 - size, size, size);

const drawScene = (height, content) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${WIDTH * 2}" height="${height * 2}" viewBox="0 0 ${WIDTH} ${height}">
    <rect width="${WIDTH}" height="${height}" fill="${wall}"/>
    <rect y="${height - BENCH}" width="${WIDTH}" height="${BENCH}" fill="${bench}"/>
    ${content}</svg>`;

/** Three products on the bench. */
const department = (...products) =>
  drawScene(
    182,
    products.map(([name, colours], index) => toProduct(name, colours, 8 + index * 112, 164, 136)).join(''),
  );

/** The garage door behind the truck: four panels, the second one with windows. */
const garageDoor = [0, 1, 2, 3]
  .map((panel) => `<rect x="64" y="${18 + panel * 41}" width="248" height="39" fill="#FCDFCC"/>`)
  .concat(
    [0, 1, 2, 3].map(
      (pane) => `<rect x="${76 + pane * 58}" y="67" width="50" height="23" rx="2" fill="#FFF8F2"/>`,
    ),
  )
  .join('');

export const shopPictures = {
  Shop: drawScene(
    211,
    garageDoor +
      placePicture(drawVehicle('pickup', 'orange'), 84, 82, 216, 104) +
      toProduct('floorJack', dark, 0, 196, 88) +
      toProduct('oilJug', dark, 296, 196, 80),
  ),
  AutoParts: department(['brakeRotor', orange], ['battery', orange], ['oilFilter', dark]),
  ExteriorAccessories: department(['sideMirror', dark], ['carCover', orange], ['mudFlap', dark]),
  FluidsChemicals: department(['oilJug', orange], ['sprayCan', dark], ['jug', orange]),
  InteriorAccessories: department(['seatCover', dark], ['steeringWheelCover', orange], ['floorMat', dark]),
  PerformanceProducts: department(['coldAirIntake', red], ['gauge', red], ['brakeCaliper', red]),
  ToolsEquipment: department(['socketSet', orange], ['floorJack', orange], ['screwdrivers', orange]),
  TruckTowing: department(['trailerHitch', dark], ['liftKit', orange], ['ballMount', dark]),
};
