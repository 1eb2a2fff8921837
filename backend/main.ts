/*
 * Starts the back end from the command line and prints how to use it. The --port option wins over
 * the PORT variable, and 4000 is the last resort.
 */
import { parseArgs } from 'node:util';
import { start } from './start';

const { values } = parseArgs({
  options: {
    port: { type: 'string', default: process.env.PORT ?? '4000' },
    /** The address of the shop, if another server has it. */
    shop: { type: 'string' },
  },
});

start(Number(values.port)).then(
  ({ url }) =>
    console.log(`ready ${url}

Open ${values.shop ?? 'this address'} in a browser. To sign in: marcus.bell@example.com, password Torque-2026.
Vehicles, parts and promo codes to try:         backend/world/README.md
Other customers, and slow or failing requests:  backend/README.md
A map of the code:                              docs/map.md`),
  (error: Error) => {
    // Setting the exit code, instead of exiting at once, lets the message be written completely.
    console.error(error.message);
    process.exitCode = 1;
  },
);
