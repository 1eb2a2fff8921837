const { existsSync } = require('node:fs');
const path = require('node:path');

const find = (program) =>
  (process.env.PATH ?? '')
    .split(path.delimiter)
    .map((folder) => path.join(folder, program))
    .find((file) => existsSync(file));

exports.isInstalled = (program) => !!find(program);

/**
 * The path of Chromium or Chrome on this machine. Without one, Playwright uses the browser that it has downloaded.
 */
exports.findBrowser = () => process.env.CHROMIUM ?? find('chromium') ?? find('google-chrome');
