import { text } from '../world/pictures/draw';

const centre = { x: 139, y: 156 };
const radius = 112;
const gap = 0.05;
const INK = '#222222';

const point = (angle: number) =>
  `${(centre.x - radius * Math.cos(angle)).toFixed(1)} ${(centre.y - radius * Math.sin(angle)).toFixed(1)}`;

/**
 * A half circle with one segment for each credit that a reward needs. The credits that the member has are filled in.
 */
export const creditsGauge = (credits: number, needed: number) => {
  const pieces = Array.from({ length: needed }, (_, index) => {
    const from = (index * Math.PI) / needed + gap;
    const to = ((index + 1) * Math.PI) / needed - gap;
    const colour = index < credits ? '#F26100' : '#E5E5E5';
    return `<path d="M${point(from)}A${radius} ${radius} 0 0 1 ${point(to)}" stroke="${colour}"/>`;
  });
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 278 200">
<g fill="none" stroke-width="26">${pieces.join('')}</g>
${text(`${credits}/${needed}`, centre.x, 146, radius, INK, 63) + text('credits', centre.x, 174, radius, INK, 23)}
</svg>`;
};
