const { AndroidConfig, withAndroidManifest } = require('expo/config-plugins');

const { getMainActivityOrThrow, getMainApplicationOrThrow } = AndroidConfig.Manifest;
const CHANGES = 'android:configChanges';
/**
 * By default, Android restarts the activity when one of these changes, and the customer is back on Home in the middle
 * of a checkout. `navigation` changes when a keyboard, a mouse or a scanner connects or goes to sleep, `colorMode`
 * when a foldable phone changes to a different screen.
 */
const harmlessChanges = ['navigation', 'colorMode'];

/**
 * By default, Google Play treats these as required, and doesn't offer the app to Chromebooks and many cheap phones.
 */
const optionalFeatures = [
  'android.hardware.camera',
  'android.hardware.camera.autofocus',
  'android.hardware.location',
  'android.hardware.screen.portrait',
];

module.exports = (config) =>
  withAndroidManifest(config, (file) => {
    // The shop is in English only. Without this, newer versions of React Native mirror it on a phone in Arabic.
    // `tools:replace` is needed because a library sets another value, and the build fails on the conflict.
    const { $: application } = getMainApplicationOrThrow(file.modResults);
    application['android:supportsRtl'] = 'false';
    application['tools:replace'] = 'android:supportsRtl';

    const { $: activity } = getMainActivityOrThrow(file.modResults);
    const handled = new Set([...activity[CHANGES].split('|'), ...harmlessChanges]);
    activity[CHANGES] = [...handled].join('|');

    const { manifest } = file.modResults;
    manifest['uses-feature'] = [
      ...(manifest['uses-feature'] ?? []).filter(({ $ }) => !optionalFeatures.includes($['android:name'])),
      ...optionalFeatures.map((name) => ({ $: { 'android:name': name, 'android:required': 'false' } })),
    ];
    return file;
  });
