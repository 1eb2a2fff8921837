const { withMainApplication } = require('expo/config-plugins');

const start = 'super.onCreate()\n';
const stayLight = 'AppCompatDelegate.setDefaultNightMode(AppCompatDelegate.MODE_NIGHT_NO)\n';

/**
 * The shop has no dark colours. Expo tells Android so only after the bars of the system were made for a phone in dark mode,
 * whose buttons then stood on a grey strip.
 */
module.exports = (config) =>
  withMainApplication(config, (file) => {
    const { contents } = file.modResults;
    if (contents.includes(stayLight)) return file;
    if (!contents.includes(start)) throw new Error('The application begins otherwise now.');
    file.modResults.contents = contents
      .replace(start, `${start}    ${stayLight}`)
      .replace('\nimport ', '\nimport androidx.appcompat.app.AppCompatDelegate\nimport ');
    return file;
  });
