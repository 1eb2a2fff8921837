// A customer's time zone: there clocks change, and midnight UTC is still the day before. Read by Node before the workers start.
process.env.TZ = process.env.TEST_TIME_ZONE ?? 'America/Los_Angeles';

const expo = require('jest-expo/android/jest-preset');
const [packages, ...others] = expo.transformIgnorePatterns;
const folders = '<rootDir>/{src,backend,checks}/**';
const transform = { '\\.[jt]sx?$': '<rootDir>/test/babel.js' };

/** What is drawn, as a phone draws it. */
const screens = {
  id: 'screens',
  displayName: 'screens',
  preset: 'jest-expo/android',
  testMatch: [`${folders}/*.test.tsx`],
  setupFiles: ['<rootDir>/test/native.js'],
  setupFilesAfterEnv: ['<rootDir>/test/clock.js'],
  transform,
  moduleNameMapper: { '^@/(.*)$': '<rootDir>/src/$1' },
  // These packages hand React Native plain ES modules, so babel has to see them too.
  transformIgnorePatterns: [
    packages.replace('(?!(', '(?!(@gorhom|@preeternal|react-redux|redux|immer|'),
    ...others,
  ],
};

/** Walks through the whole app, with only the native modules of a phone stood in for. */
const phone = {
  ...screens,
  id: 'phone',
  displayName: 'phone',
  testMatch: ['<rootDir>/phone/*.test.tsx'],
  setupFiles: [...screens.setupFiles, '<rootDir>/phone/native.js'],
  setupFilesAfterEnv: ['<rootDir>/phone/timers.js'], // the clock goes on
};

module.exports = {
  // On a new machine the code that a test uses has to be transformed first.
  testTimeout: 60_000,
  projects: [
    screens,
    phone,
    {
      // Plain Node with the browser's half of the platform layer: real HTTP, no React Native.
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
