const { AndroidConfig, withAndroidManifest } = require('expo/config-plugins');

const CHANGES = 'android:configChanges';

/**
 * Where a keyboard, a mouse or a scanner is connected or falls asleep, Android calls it another way to navigate, and would
 * have the whole app drawn anew: the customer would be back on Home, in the middle of a checkout.
 */
module.exports = (config) =>
  withAndroidManifest(config, (file) => {
    const { $: activity } = AndroidConfig.Manifest.getMainActivityOrThrow(file.modResults);
    if (!activity[CHANGES].split('|').includes('navigation')) activity[CHANGES] += '|navigation';
    return file;
  });
