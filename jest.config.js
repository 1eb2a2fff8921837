// A customer's time zone, with daylight saving time, and with another date than UTC in the evening. Node reads it
// before the workers start.
process.env.TZ = process.env.TEST_TIME_ZONE ?? 'America/Los_Angeles';

const expo = require('jest-expo/android/jest-preset');
const [packages, ...others] = expo.transformIgnorePatterns;
const folders = '<rootDir>/{src,backend,checks}/**';
const transform = { '\\.[jt]sx?$': '<rootDir>/test/babel.js' };

/** Tests of components, which render them as on a phone. */
const screens = {
  id: 'screens',
  displayName: 'screens',
  preset: 'jest-expo/android',
  testMatch: [`${folders}/*.test.tsx`],
  setupFiles: ['<rootDir>/test/native.js'],
  setupFilesAfterEnv: ['<rootDir>/test/clock.js'],
  transform,
  moduleNameMapper: { '^@/(.*)$': '<rootDir>/src/$1' },
  // These packages contain ES modules for React Native, so Babel must transform them, too.
  transformIgnorePatterns: [
    packages.replace('(?!(', '(?!(@gorhom|@preeternal|react-redux|redux|immer|'),
    ...others,
  ],
};

/** Tests of the whole app. Only the phone's native modules are mocked. */
const phone = {
  ...screens,
  id: 'phone',
  displayName: 'phone',
  testMatch: ['<rootDir>/phone/*.test.tsx'],
  setupFiles: [...screens.setupFiles, '<rootDir>/phone/native.js'],
  setupFilesAfterEnv: ['<rootDir>/phone/timers.js'], // with a running clock
};

module.exports = {
  // On a new machine, the first run must transform all code.
  testTimeout: 60_000,
  projects: [
    screens,
    phone,
    {
      // Plain Node with the `.web` files of the platform layer: real HTTP, no React Native.
      id: 'logic',
      displayName: 'logic',
      testMatch: [`${folders}/*.test.ts`],
      moduleFileExtensions: ['web.ts', 'web.tsx', 'ts', 'tsx', 'js', 'jsx', 'json', 'node'],
      setupFiles: ['<rootDir>/test/browser.js'],
      setupFilesAfterEnv: ['<rootDir>/test/clock.js'],
      transform,
      moduleNameMapper: { '^@/(.*)$': '<rootDir>/src/$1' },
    },
  ],
};
