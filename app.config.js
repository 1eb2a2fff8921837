const { version } = require('./package.json');
const { getVersionCode } = require('./scripts/getVersionCode.js');
const withAccentColor = require('./scripts/withAccentColor.js');
const withFreshLinks = require('./scripts/withFreshLinks.js');
const withLightBars = require('./scripts/withLightBars.js');
const withSteadyConnections = require('./scripts/withSteadyConnections.js');
const withSystemFont = require('./scripts/withSystemFont.js');

/** What app.json can't say by itself. */
module.exports = ({ config }) => ({
  ...config,
  android: { ...config.android, versionCode: getVersionCode(version) },
  plugins: [
    ...config.plugins,
    withAccentColor,
    withFreshLinks,
    withLightBars,
    withSteadyConnections,
    withSystemFont,
  ],
});
