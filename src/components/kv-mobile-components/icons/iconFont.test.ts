import { execFileSync } from 'node:child_process';
import { mkdtempSync, readFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';

test('the icon font is up to date with the script that creates it', () => {
  const newFont = path.join(mkdtempSync(path.join(tmpdir(), 'icons-')), 'icons.ttf');
  execFileSync(process.execPath, ['--import', 'tsx', 'scripts/makeIconFont.mjs', newFont], { stdio: 'pipe' });
  expect(readFileSync(newFont).equals(readFileSync('assets/fonts/kv-b2c-mapp-icons.ttf'))).toBe(true);
});
