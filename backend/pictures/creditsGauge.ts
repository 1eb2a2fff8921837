import { letters } from './letters';

const centre = { x: 139, y: 156 };
const radius = 112;
const gap = 0.05;
/** Between letters, in their own units. */
const SPACE = 6;

const point = (angle: number) =>
  `${(centre.x - radius * Math.cos(angle)).toFixed(1)} ${(centre.y - radius * Math.sin(angle)).toFixed(1)}`;

/** Around the middle, with its feet at `bottom`. */
function write(parts: string[], bottom: number, height: number) {
  const scale = height / 100;
  const drawn = parts.map((part) => letters[part as keyof typeof letters]);
  const width = drawn.reduce((sum, letter) => sum + letter.width + SPACE, -SPACE);
  let left = -width / 2;
  const paths = drawn.map((letter) => {
    const path = `<path transform="translate(${left.toFixed(1)} 0)" d="${letter.path}"/>`;
    left += letter.width + SPACE;
    return path;
  });
  return `<g transform="translate(${centre.x} ${bottom - height}) scale(${scale})">${paths.join('')}</g>`;
}

/** A half circle of as many pieces as a reward needs credits, filled as far as the member has come. */
export const creditsGauge = (credits: number, needed: number) => {
  const pieces = Array.from({ length: needed }, (_, index) => {
    const from = (index * Math.PI) / needed + gap;
    const to = ((index + 1) * Math.PI) / needed - gap;
    const colour = index < credits ? '#F26100' : '#E5E5E5';
    return `<path d="M${point(from)}A${radius} ${radius} 0 0 1 ${point(to)}" stroke="${colour}"/>`;
  });
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 278 200">
<g fill="none" stroke-width="26">${pieces.join('')}</g>
<g fill="#222222">${write([`${credits}`, '/', `${needed}`], 146, 44)}${write(['credits'], 174, 16)}</g>
</svg>`;
};
