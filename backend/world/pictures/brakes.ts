import {
  around,
  brandName,
  circle,
  moved,
  rect,
  ring,
  rubber,
  shadow,
  shape,
  steel,
  stroke,
  type Paint,
} from './draw';

const padPath = 'M22 60Q80 14 138 60L128 104Q80 74 32 104Z';

export const brakePads = (paint: Paint) => {
  const ears = rect(6, 62, 22, 20, steel.deep, 3) + rect(132, 62, 22, 20, steel.deep, 3);
  const back =
    ears +
    shape(padPath, paint.main) +
    shape('M34 62Q80 27 126 62L123 72Q80 40 37 72Z', paint.pale) +
    brandName(paint, 80, 70, 74, paint.accent, 18);
  const front =
    ears +
    shape(padPath, steel.deep) +
    shape('M30 58Q80 20 130 58L121 98Q80 68 39 98Z', rubber.main) +
    shape('M30 58Q80 20 130 58L128 66Q80 28 32 66Z', rubber.pale) +
    shape('M76 37H84V79H76Z', steel.pale);
  return shadow(182, 84) + moved(22, -14, back, 1.12) + moved(2, 62, front, 1.16);
};

export const brakeRotor = (paint: Paint) =>
  shadow(186, 66) +
  circle(104, 102, 82, steel.dark) +
  circle(98, 98, 82, steel.main) +
  ring(98, 98, 74, steel.pale, 10) +
  ring(98, 98, 58, '#CDD2D7', 14) +
  around(12, 98, 98, stroke('M98 30Q103 42 98 54', steel.deep, 3)) +
  circle(101, 101, 43, steel.dark) +
  circle(98, 98, 42, paint.deep) +
  circle(98, 98, 37, steel.main) +
  around(5, 98, 98, circle(98, 72, 5, rubber.deep)) +
  circle(98, 98, 14, rubber.deep) +
  circle(101, 101, 12, '#FFFFFF');

export const brakeCaliper = (paint: Paint) => {
  const arc = (radius: number) => {
    const [x, height] = [112 - radius * 0.34, radius * 0.94];
    return `M${x} ${102 - height}A${radius} ${radius} 0 0 0 ${x} ${102 + height}`;
  };
  const body = (radius: number, colour: string, width: number) =>
    `<path d="${arc(radius)}" fill="none" stroke="${colour}" stroke-width="${width}"/>`;
  return (
    shadow(188, 60) +
    circle(112, 102, 74, steel.main) +
    ring(112, 102, 66, steel.pale, 8) +
    circle(112, 102, 34, steel.deep) +
    circle(112, 102, 28, steel.pale) +
    around(5, 112, 102, circle(112, 84, 4, rubber.deep)) +
    circle(112, 102, 8, '#FFFFFF') +
    body(66, paint.deep, 54) +
    body(68, paint.main, 46) +
    body(85, paint.pale, 6) +
    `<g transform="rotate(-90 44 102)">${brandName(paint, 44, 109, 96, paint.accent, 22)}</g>` +
    circle(92, 34, 8, steel.main) +
    circle(92, 34, 4, rubber.deep) +
    circle(92, 170, 8, steel.main) +
    circle(92, 170, 4, rubber.deep) +
    rect(52, 16, 9, 22, steel.deep, 2)
  );
};
