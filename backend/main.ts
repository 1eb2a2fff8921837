import { parseArgs } from 'node:util';
import { start } from './start';

const { values } = parseArgs({ options: { port: { type: 'string', default: process.env.PORT ?? '4000' } } });

start(Number(values.port)).then(
  ({ url }) =>
    console.log(`ready ${url}

Open this address in a browser. To sign in: marcus.bell@example.com, password Torque-2026.
What to try (vehicles, parts, promo codes):  backend/world/README.md
Other customers, slow and failing services:  backend/README.md
Where to find things in the code:            docs/map.md`),
  (error: Error) => {
    console.error(error.message);
    process.exitCode = 1;
  },
);
