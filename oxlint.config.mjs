// The import rules: which folder may import from which, and which packages are only used through the platform layer.
// If several overrides match a file, the last one replaces the rule, so each folder needs its whole list.

import { readdirSync } from 'node:fs';

const facility = (importNames, instead) => ({
  group: ['react-native'],
  importNames,
  message: `This doesn't work in react-native-web. Use ${instead}.`,
});
const outside = (instead, ...group) => ({ group, message: `Use ${instead}.` });

const facilities = [
  facility(['Alert'], '@/platform/alert'),
  facility(['BackHandler'], '@/platform/back'),
  facility(['AccessibilityInfo'], '@/platform/screen-reader'),
  facility(['RefreshControl'], '@/platform/refresh-control'),
  facility(['Linking'], '@/platform/links'),
  facility(['AppState'], '@/platform/app-state'),
  facility(['Share'], '@/platform/share'),
  facility(
    ['Platform', 'NativeModules', 'DeviceEventEmitter'],
    'a facility in src/platform/, or a second file for browsers (.web)',
  ),
  facility(['TouchableNativeFeedback'], 'Pressable'),
  outside('@/platform/web-view', 'react-native-webview'),
  outside('@/platform/key-value-store', 'react-native-mmkv'),
  outside('@/platform/secure-store', 'expo-secure-store'),
  outside('@/platform/cookie-manager', '@preeternal/react-native-cookie-manager'),
  outside('@/platform/network-state', '@react-native-community/netinfo'),
  outside('@/platform/haptics', 'expo-haptics'),
  outside('@/platform/splash', 'expo-splash-screen'),
  outside('@/platform/screenshots', 'expo-screen-capture'),
  outside('@/platform/app-info', 'expo-application', 'expo-constants'),
];

/** From core upwards, these packages are only used through core's own functions. */
const throughCore = [
  ...facilities,
  outside('a function in @/core/http/', 'axios'),
  outside('@/core/dayjs', 'dayjs', 'dayjs/**', '!@/core/dayjs'),
];

const above = (message, ...group) => ({ group, message });
const noShop = 'platform and design-system know nothing of the shop.';
const screens = above(
  'Only navigation imports screens. Open a screen by its route name.',
  '@/features/*/screens/**',
  '**/features/*/screens/**',
  '../../*/screens/**',
  '../../../*/screens/**',
  '../../../../*/screens/**',
);

const aboveCore = above(
  'core stands on platform. Of what stands above it, it may use the features’ state, the reporting of analytics and its personalisation client.',
  '@/navigation/**',
  '@/analytics/**',
  '!@/analytics/reporting/**',
  '!@/analytics/personalisation/**',
  '@/features/**',
  '!@/features/*/state/**',
  '@/components/**',
  '!@/components/kv-mobile-components/**',
);

/** A relative path shows that the file belongs to the same feature. */
const ownFiles = (feature) =>
  above('Import files of the same feature by a relative path.', `@/features/${feature}/**`);
const features = readdirSync(new URL('src/features', import.meta.url));

const layers = {
  'src/platform/**': [above(noShop, '@/*', '!@/platform', '**/core/**', '**/features/**')],
  'src/design-system/**': [
    ...facilities,
    above(noShop, '@/**', '!@/platform/**', '!@/design-system/**', '**/core/**', '**/features/**'),
  ],
  'src/core/**': [...throughCore, aboveCore],
  'src/core/{http/**,dayjs.ts}': [...facilities, aboveCore],
  'src/analytics/**': [
    ...throughCore,
    above(
      'analytics stands on core and platform.',
      '@/navigation/**',
      '@/features/*/screens/**',
      '@/features/*/components/**',
    ),
  ],
  'src/components/**': [
    ...throughCore,
    above('Shared components know no feature.', '@/features/**', '@/navigation/screens/**'),
  ],
  ...Object.fromEntries(
    features.map((name) => [`src/features/${name}/**`, [...throughCore, screens, ownFiles(name)]]),
  ),
  'src/navigation/**': throughCore,
  'backend/**': [
    { ...above('The back end takes only types from the app.', '@/**', '**/src/**'), allowTypeImports: true },
  ],
  '{e2e,phone}/*': [above('A journey sees what a customer sees.', '@/**', '../src/**')],
};

/** Browsers, Node and TypeScript know these functions, but phones don't: there the app would crash. */
const missingOnPhones = ['toSorted', 'groupBy', 'withResolvers'].map((property) => ({
  property,
  message: 'The JavaScript engine of phones lacks this.',
}));

export default {
  plugins: ['eslint', 'typescript', 'oxc', 'unicorn', 'react', 'import', 'jest', 'promise'],
  categories: { correctness: 'error' },
  ignorePatterns: ['dist', 'android', 'node_modules', 'checks/samples'],
  rules: {
    'import/no-cycle': ['error', { ignoreTypes: true }],
    'react/rules-of-hooks': 'error',
    'typescript/no-explicit-any': 'error',
  },
  overrides: [
    ...Object.entries(layers).map(([files, patterns]) => ({
      files: [files],
      rules: { 'no-restricted-imports': ['error', { patterns }] },
    })),
    { files: ['src/**'], rules: { 'no-restricted-properties': ['error', ...missingOnPhones] } },
  ],
};
