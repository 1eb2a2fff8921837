/*
 * Runs the setup script with fake programs that only log their arguments, then reads which install
 * commands it chose.
 */
import { spawnSync } from 'node:child_process';
import { mkdtempSync, readFileSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

/** The commands with which the setup installs a browser, on a machine with only these programs. */
function setUp(programs: string[], env: Record<string, string> = {}) {
  const machine = mkdtempSync(join(tmpdir(), 'machine-'));
  const log = join(machine, 'log');
  // The log must exist even if no program runs, or reading it fails.
  writeFileSync(log, '');
  for (const program of ['npm', 'npx', ...programs])
    writeFileSync(join(machine, program), `#!/bin/sh\necho "${program} $*" >> ${log}`, { mode: 0o755 });
  const command = [join(__dirname, '../scripts/setup.mjs'), 'browser'];
  // `PATH` holds only the fake programs, so node has to start by its full path.
  const { status } = spawnSync(process.execPath, command, { env: { ...env, PATH: machine } as never });
  expect(status).toBe(0);
  // Without a match this is null, not an empty array.
  return readFileSync(log, 'utf8').match(/.* install .*/g);
}

test('the setup installs a browser only if there is none, in a way that the user has rights for', () => {
  const own = 'npx playwright install chromium';
  expect(setUp([])).toEqual([own]);
  // Only root can install with `apt-get`; other users get Playwright's own download.
  expect(setUp(['apt-get'])?.[0]).toMatch(process.getuid?.() === 0 ? /^apt-get .* chromium$/ : own);
  expect(setUp(['apt-get', 'chromium'])).toBeNull();
  expect(setUp(['google-chrome'])).toBeNull();
  expect(setUp([], { CHROMIUM: '/opt/browser' })).toBeNull();
});
