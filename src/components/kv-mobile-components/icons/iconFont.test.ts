import { execFileSync } from 'node:child_process';
import { mkdtempSync, readFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';

test('the font holds what its script draws, with every icon of the list', () => {
  const fresh = path.join(mkdtempSync(path.join(tmpdir(), 'icons-')), 'icons.ttf');
  execFileSync(process.execPath, ['--import', 'tsx', 'scripts/makeIconFont.mjs', fresh], { stdio: 'pipe' });
  expect(readFileSync(fresh).equals(readFileSync('assets/fonts/kv-b2c-mapp-icons.ttf'))).toBe(true);
});
