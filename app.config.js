const { version } = require('./package.json');
const { getVersionCode } = require('./scripts/getVersionCode.js');
const withManifest = require('./scripts/withManifest.js');
const withOneTimeLinks = require('./scripts/withOneTimeLinks.js');
const withLightMode = require('./scripts/withLightMode.js');
const withActivityCleanup = require('./scripts/withActivityCleanup.js');
const withHttpClient = require('./scripts/withHttpClient.js');
const withSystemFont = require('./scripts/withSystemFont.js');
const withTheme = require('./scripts/withTheme.js');

/** The settings that need code. All others are in app.json. */
module.exports = ({ config }) => ({
  ...config,
  android: { ...config.android, versionCode: getVersionCode(version) },
  plugins: [
    ...config.plugins,
    withManifest,
    withOneTimeLinks,
    withLightMode,
    withActivityCleanup,
    withHttpClient,
    withSystemFont,
    withTheme,
  ],
});
