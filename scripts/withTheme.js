const { AndroidConfig, withAndroidStyles } = require('expo/config-plugins');

const { assignStylesValue, getAppThemeGroup } = AndroidConfig.Styles;

const items = [
  // The colour of what Android draws itself, such as a field's cursor, alerts and date pickers. The default is green.
  { name: 'colorAccent', value: '#202124' },
  // In dark mode, the phones of some makers invert the colours of light apps, even those of a barcode.
  { name: 'android:forceDarkAllowed', value: 'false', targetApi: '29' },
];

module.exports = (config) =>
  withAndroidStyles(config, (file) => {
    const parent = getAppThemeGroup();
    for (const item of items)
      file.modResults = assignStylesValue(file.modResults, { add: true, parent, ...item });
    return file;
  });
