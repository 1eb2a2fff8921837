const { withMainApplication } = require('expo/config-plugins');

const start = 'super.onCreate()\n';
const stayLight = 'AppCompatDelegate.setDefaultNightMode(AppCompatDelegate.MODE_NIGHT_NO)\n';

/**
 * The shop has no dark mode. Expo only says so after Android has drawn the system bars, which then have a grey
 * background on a phone in dark mode.
 */
module.exports = (config) =>
  withMainApplication(config, (file) => {
    const { contents } = file.modResults;
    if (contents.includes(stayLight)) return file;
    if (!contents.includes(start))
      throw new Error('MainApplication has changed: "super.onCreate()" is missing.');
    file.modResults.contents = contents
      .replace(start, `${start}    ${stayLight}`)
      .replace('\nimport ', '\nimport androidx.appcompat.app.AppCompatDelegate\nimport ');
    return file;
  });
