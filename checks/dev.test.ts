/*
 * Starts the real development script on ports of its own and tries TCP connections to both
 * servers, first through localhost and then through the machine's network addresses. The servers
 * run in a separate process group, which is stopped at the end even if a check fails.
 */
import { spawn } from 'node:child_process';
import { connect } from 'node:net';
import { networkInterfaces } from 'node:os';
import { join } from 'node:path';
import { setTimeout as wait } from 'node:timers/promises';

const answers = (host: string, port: number) =>
  new Promise<boolean>((resolve) => {
    const socket = connect(port, host, () => resolve(true)).on('error', () => resolve(false));
    // An open connection must not keep the test process running.
    socket.unref();
  });

test('the development servers answer this machine, but not the network', async () => {
  // Below the ports that the system gives out, because another test's back end could take one of those first.
  const port = 20_000 + (process.pid % 600) * 20; // the back end uses 14 more
  // Process 1234 gets 20,680 and 20,681, because 1234 % 600 is 34. Steps of 20 leave room for the
  // back end's further ports.
  const backEndPort = port + 1;
  const command = [join(__dirname, '../scripts/dev.mjs'), '--port', String(port)];
  const env = { ...process.env, PORT: String(backEndPort) };
  // `detached` makes the script the leader of a new process group, which the negative id below
  // relies on.
  const dev = spawn('node', command, { detached: true, stdio: 'ignore', env });
  try {
    const inNetwork = Object.values(networkInterfaces())
      .flat()
      .filter((it) => it?.family === 'IPv4' && !it.internal);
    for (const serverPort of [port, backEndPort]) {
      // Waits up to about 40 seconds for each server. The network is tried only afterwards,
      // because a server that hasn't started would refuse those connections too.
      for (let round = 0; round < 400 && !(await answers('localhost', serverPort)); round += 1)
        await wait(100);
      expect(await answers('localhost', serverPort)).toBe(true);
      for (const { address } of inNetwork as { address: string }[])
        expect(await answers(address, serverPort)).toBe(false);
    }
  } finally {
    // The minus sign addresses the whole group, so processes that the script started in it end as
    // well.
    process.kill(-dev.pid!);
  }
});
