const { AndroidConfig, withAndroidStyles } = require('expo/config-plugins');

const { assignStylesValue, getAppThemeGroup } = AndroidConfig.Styles;

const items = [
  // For what Android draws itself: a field's cursor, the buttons of alerts, the dialogs for dates. It would take a green.
  { name: 'colorAccent', value: '#202124' },
  // In dark mode some makers' phones turn the colours of light apps round, also those of a barcode.
  { name: 'android:forceDarkAllowed', value: 'false', targetApi: '29' },
];

module.exports = (config) =>
  withAndroidStyles(config, (file) => {
    const parent = getAppThemeGroup();
    for (const item of items)
      file.modResults = assignStylesValue(file.modResults, { add: true, parent, ...item });
    return file;
  });
