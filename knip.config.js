/** The check for dead code. Code that only tests use counts as unused. */
module.exports = {
  entry: [
    'index.ts!',
    'src/**/*.web.{ts,tsx}!',
    'backend/main.ts!',
    'backend/world/pictures/*.ts!', // used by their names
    'e2e/walk/main.ts!',
    '{e2e,phone}/*.{journey,test}.{ts,tsx}!',
    // Public names may be unused.
    'src/{analytics,components,core/utilities,design-system,features/home}/**/index.ts!',
    'checks/publicNames.ts!',
  ],
  project: [
    '{src,backend,e2e,phone}/**/*.{ts,tsx}!',
    // Helpers for tests, and tools.
    '!{src,backend}/**/*.{test,gallery}.{ts,tsx}!',
    '!src/{Gallery.tsx,core/http/testShop.ts,design-system/gallery/**}!',
    '!backend/testClient.ts!',
    '!e2e/bench/**!',
  ],
  // These plugins would treat the journeys as tests and exclude them.
  jest: false,
  playwright: false,
  ignoreDependencies: [
    'expo-font', // used in app.json
    'expo-modules-core', // comes with expo and must not be installed twice
    'expo-updates', // expected by knip in every Expo app
    'patch-package', // runs after each installation
  ],
  ignoreExportsUsedInFile: true,
  exclude: ['duplicates'],
};
