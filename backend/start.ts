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
 * Starts a back end on the given port and the ones after it, or on free ports for 0.
 * Several can run side by side.
 */
export async function start(port: number) {
  const origins = {} as Origins;
  const backEnd = createBackEnd(origins);
  const servers: ServerType[] = [];

  const listen = (name: OriginName, requestedPort: number) =>
    new Promise<void>((resolve, reject) => {
      const server = createAdaptorServer({
        fetch: createApp(backEnd, name).fetch,
        overrideGlobalObjects: false, // tests keep the standard Request and Response
      });
      server.once('error', (error: NodeJS.ErrnoException) =>
        reject(error.code === 'EADDRINUSE' ? new Error(explainBusyPort(requestedPort, port)) : error),
      );
      server.listen(requestedPort, '127.0.0.1', () => {
        origins[name] = `http://localhost:${(server.address() as AddressInfo).port}`;
        servers.push(server);
        resolve();
      });
    });
  const stop = async () => {
    await Promise.all(servers.map(close));
  };

  try {
    // The web site starts last. Once it answers, all services that its pages call are up.
    for (const [index, name] of [...originNames.entries()].reverse())
      await listen(name, port && port + index);
  } catch (error) {
    await stop();
    throw error;
  }
  return Object.assign(backEnd, { url: origins.web, stop });
}
