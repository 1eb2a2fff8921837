import type { AddressInfo } from 'node:net';
import { createAdaptorServer, type ServerType } from '@hono/node-server';
import { createApp } from './server/createApp';
import { createBackEnd } from './server/createBackEnd';
import { originNames, type OriginName, type Origins } from './server/origins';

const close = (server: ServerType) =>
  new Promise<void>((resolve) => {
    server.close(() => resolve());
    if ('closeAllConnections' in server) server.closeAllConnections();
  });

const explainBusyPort = (port: number, first: number) =>
  `Port ${port} is in use, and the local back end needs ${first} to ${first + originNames.length - 1}. ` +
  `Stop what runs there, or take other ones: npm run serve -- --port ${first + 1000}`;

/**
 * Starts a back end of its own on the port and those after it, or on free ones for 0.
 * Several can run side by side.
 */
export async function start(port: number) {
  const origins = {} as Origins;
  const backEnd = createBackEnd(origins);
  const servers: ServerType[] = [];

  const listen = (name: OriginName, wanted: number) =>
    new Promise<void>((resolve, reject) => {
      const server = createAdaptorServer({
        fetch: createApp(backEnd, name).fetch,
        overrideGlobalObjects: false, // a test's own requests go on as they were
      });
      server.once('error', (error: NodeJS.ErrnoException) =>
        reject(error.code === 'EADDRINUSE' ? new Error(explainBusyPort(wanted, port)) : error),
      );
      server.listen(wanted, '127.0.0.1', () => {
        origins[name] = `http://localhost:${(server.address() as AddressInfo).port}`;
        servers.push(server);
        resolve();
      });
    });
  const stop = async () => {
    await Promise.all(servers.map(close));
  };

  try {
    // The web site comes last: once it answers, so does everything that its pages call.
    for (const [index, name] of [...originNames.entries()].reverse())
      await listen(name, port && port + index);
  } catch (error) {
    await stop();
    throw error;
  }
  return Object.assign(backEnd, { url: origins.web, stop });
}
