/** Dead code: what only tests use counts as unused. */
module.exports = {
  entry: [
    'index.ts!',
    'src/**/*.web.{ts,tsx}!',
    'backend/main.ts!',
    'backend/world/pictures/*.ts!', // sample data names the drawings
    'e2e/walk/main.ts!',
    '{e2e,phone}/*.{journey,test}.{ts,tsx}!',
    // Public names stay without a caller.
    'src/{analytics,components,core/utilities,design-system,features/home}/**/index.ts!',
    'checks/publicNames.ts!',
  ],
  project: [
    '{src,backend,e2e,phone}/**/*.{ts,tsx}!',
    // Helpers of tests, and tools.
    '!{src,backend}/**/*.{test,gallery}.{ts,tsx}!',
    '!src/{Gallery.tsx,core/http/testShop.ts,design-system/gallery/**}!',
    '!backend/visitor.ts!',
    '!e2e/bench/**!',
  ],
  // These plugins would take the journeys for tests and leave them out.
  jest: false,
  playwright: false,
  ignoreDependencies: [
    'expo-font', // app.json needs it
    'expo-modules-core', // comes with expo, which wants no second one
    'expo-updates', // knip expects it in every Expo app
    'patch-package', // npm runs it after each install
  ],
  ignoreExportsUsedInFile: true,
  exclude: ['duplicates'],
};
