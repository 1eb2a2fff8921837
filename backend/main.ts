import { parseArgs } from 'node:util';
import { start } from './start';

const { values } = parseArgs({ options: { port: { type: 'string', default: process.env.PORT ?? '4000' } } });

start(Number(values.port)).then(
  ({ url }) => console.log(`ready ${url}`),
  (error: Error) => {
    console.error(error.message);
    process.exitCode = 1;
  },
);
