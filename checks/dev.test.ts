import { spawn } from 'node:child_process';
import { connect } from 'node:net';
import { networkInterfaces } from 'node:os';
import { join } from 'node:path';
import { setTimeout as wait } from 'node:timers/promises';

const answers = (host: string, port: number) =>
  new Promise<boolean>((resolve) => {
    const socket = connect(port, host, () => resolve(true)).on('error', () => resolve(false));
    socket.unref();
  });

test('the development servers answer this machine, but not the network', async () => {
  // Below the ports that the system gives out, because another test's back end could take one of those first.
  const port = 20_000 + (process.pid % 10_000);
  const command = [join(__dirname, '../scripts/dev.mjs'), '--port', String(port)];
  const dev = spawn('node', command, { detached: true, stdio: 'ignore', env: { ...process.env, PORT: '0' } });
  try {
    for (let round = 0; round < 400 && !(await answers('localhost', port)); round += 1) await wait(100);
    expect(await answers('localhost', port)).toBe(true);
    const inNetwork = Object.values(networkInterfaces())
      .flat()
      .filter((it) => it?.family === 'IPv4' && !it.internal);
    for (const { address } of inNetwork as { address: string }[])
      expect(await answers(address, port)).toBe(false);
  } finally {
    process.kill(-dev.pid!);
  }
});
