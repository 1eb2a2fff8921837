const { AndroidConfig, withAndroidStyles } = require('expo/config-plugins');

const { assignStylesValue, getAppThemeGroup } = AndroidConfig.Styles;

/** For what Android draws itself: a field's cursor, the buttons of alerts, the dialogs for dates. It would take a green. */
module.exports = (config) =>
  withAndroidStyles(config, (file) => {
    file.modResults = assignStylesValue(file.modResults, {
      add: true,
      parent: getAppThemeGroup(),
      name: 'colorAccent',
      value: '#202124',
    });
    return file;
  });
