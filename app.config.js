const { version } = require('./package.json');
const { getVersionCode } = require('./scripts/getVersionCode.js');
const withAnyDevice = require('./scripts/withAnyDevice.js');
const withFreshLinks = require('./scripts/withFreshLinks.js');
const withLightBars = require('./scripts/withLightBars.js');
const withPromptEnd = require('./scripts/withPromptEnd.js');
const withSteadyConnections = require('./scripts/withSteadyConnections.js');
const withSystemFont = require('./scripts/withSystemFont.js');
const withTheme = require('./scripts/withTheme.js');

/** What app.json can't say by itself. */
module.exports = ({ config }) => ({
  ...config,
  android: { ...config.android, versionCode: getVersionCode(version) },
  plugins: [
    ...config.plugins,
    withAnyDevice,
    withFreshLinks,
    withLightBars,
    withPromptEnd,
    withSteadyConnections,
    withSystemFont,
    withTheme,
  ],
});
