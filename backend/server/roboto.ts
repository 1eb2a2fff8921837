import { readFileSync } from 'node:fs';

const file = require.resolve('@fontsource-variable/roboto/files/roboto-latin-wght-normal.woff2');

/** The typeface that phones have, for pages of the world outside: not every computer that shows them has it. */
export const roboto = `@font-face {
  font-family: Roboto;
  font-weight: 100 900;
  src: local('Roboto'), url(data:font/woff2;base64,${readFileSync(file, 'base64')});
}`;
