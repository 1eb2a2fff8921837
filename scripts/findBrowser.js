const { existsSync } = require('node:fs');
const path = require('node:path');

const find = (program) =>
  (process.env.PATH ?? '')
    .split(path.delimiter)
    .map((folder) => path.join(folder, program))
    .find((file) => existsSync(file));

exports.isInstalled = (program) => !!find(program);

/** This machine's Chromium or Chrome. Where there is none, Playwright takes the one that it has fetched itself. */
exports.findBrowser = () => process.env.CHROMIUM ?? find('chromium') ?? find('google-chrome');
