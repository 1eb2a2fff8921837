// Installs missing packages, and the browser if needed. It runs before the packages are installed, so it can't use
// any.
import { execSync } from 'node:child_process';
import { statSync } from 'node:fs';
import { findBrowser, isInstalled } from './findBrowser.js';

const fail = (message) => {
  console.error(message);
  process.exit(1);
};
const run = (command) => {
  try {
    execSync(command, { stdio: 'inherit' });
  } catch {
    fail(`"${command}" failed; its own words are above. Mend that and start again.`);
  }
};
const getChangeTime = (file) => statSync(file, { throwIfNoEntry: false })?.mtimeMs ?? 0;

const [major, minor] = process.versions.node.split('.').map(Number);
if (major < 20 || (major === 20 && minor < 19))
  fail(`Node ${process.versions.node} is too old: install Node 20.19 or newer.`);

const installed = getChangeTime('node_modules/.package-lock.json');
if (['package-lock.json', 'patches'].some((name) => getChangeTime(name) > installed)) run('npm ci');
// An earlier installation may have stopped before the patches, or skipped the install scripts.
run('npx patch-package --error-on-fail');

if (process.argv.includes('browser') && !findBrowser()) {
  const mayInstall = process.getuid?.() === 0 && isInstalled('apt-get');
  if (mayInstall) run('apt-get update && apt-get install -y --no-install-recommends chromium');
  else run('npx playwright install chromium');
}
