import { readFileSync } from 'node:fs';

const file = require.resolve('@fontsource-variable/roboto/files/roboto-latin-wght-normal.woff2');

/** Android's typeface, for the pages that the back end renders. Computers may lack it. */
export const roboto = `@font-face {
  font-family: Roboto;
  font-weight: 100 900;
  src: local('Roboto'), url(data:font/woff2;base64,${readFileSync(file, 'base64')});
}`;
