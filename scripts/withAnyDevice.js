const { AndroidConfig, withAndroidManifest } = require('expo/config-plugins');

const { getMainActivityOrThrow, getMainApplicationOrThrow } = AndroidConfig.Manifest;
const CHANGES = 'android:configChanges';
/**
 * Where these change, Android would have the whole app drawn anew: the customer would be back on Home, in the middle of a
 * checkout. The first does when a keyboard, a mouse or a scanner is connected or falls asleep, the second when a phone is
 * unfolded whose screens differ.
 */
const unimportant = ['navigation', 'colorMode'];

/** The store takes them for indispensable, and would offer the app to no Chromebook and to few cheap phones. */
const dispensable = [
  'android.hardware.camera',
  'android.hardware.camera.autofocus',
  'android.hardware.location',
  'android.hardware.screen.portrait',
];

module.exports = (config) =>
  withAndroidManifest(config, (file) => {
    // The shop speaks English alone, from left to right also on a phone in Arabic. Newer versions of React Native mirror it there.
    // Android builds no app that contradicts a library in this, unless the app says that it replaces the library's word.
    const { $: application } = getMainApplicationOrThrow(file.modResults);
    application['android:supportsRtl'] = 'false';
    application['tools:replace'] = 'android:supportsRtl';

    const { $: activity } = getMainActivityOrThrow(file.modResults);
    const handled = new Set([...activity[CHANGES].split('|'), ...unimportant]);
    activity[CHANGES] = [...handled].join('|');

    const { manifest } = file.modResults;
    manifest['uses-feature'] = [
      ...(manifest['uses-feature'] ?? []).filter(({ $ }) => !dispensable.includes($['android:name'])),
      ...dispensable.map((name) => ({ $: { 'android:name': name, 'android:required': 'false' } })),
    ];
    return file;
  });
