const { transform } = require('jest-expo/jest-preset');

// Builds put it into the code.
process.env.EXPO_OS = 'ios';

const CODE = '\\.[jt]sx?$';
const [transformer, options] = transform[CODE];

/** The browser's version of a platform facility is the one that runs in tests: it needs no phone. */
module.exports = {
  preset: 'jest-expo',
  // On a busy machine a step takes many times as long.
  testTimeout: 180_000,
  testEnvironment: '<rootDir>/tools/test-environment.cjs',
  globalTeardown: '<rootDir>/tools/test-end.cjs',
  // A busy machine takes its time to clear a worker away.
  workerGracefulExitTimeout: 20_000,
  testPathIgnorePatterns: [
    '/node_modules/',
    '/e2e/',
    '<rootDir>/phone/',
    '/dist/',
    '/scripts/',
    '/android/',
    '/ios/',
  ],
  modulePathIgnorePatterns: ['<rootDir>/dist', '<rootDir>/android', '<rootDir>/ios'],
  resolver: 'react-native-reanimated/jest/resolver.js',
  testSequencer: '<rootDir>/tools/test-order.cjs',
  setupFiles: ['react-native-gesture-handler/jestSetup.js', '<rootDir>/src/testing/setup.ts'],
  setupFilesAfterEnv: ['<rootDir>/src/testing/taps.ts'],
  moduleNameMapper: {
    // A test draws no frames that a question could wait for.
    '^@/platform/frame$': '<rootDir>/src/platform/frame.ts',
    '^@/platform/(.*)$': [
      '<rootDir>/src/platform/$1.web.ts',
      '<rootDir>/src/platform/$1.web.tsx',
      '<rootDir>/src/platform/$1.ts',
      '<rootDir>/src/platform/$1.tsx',
    ],
    '^@/(.*)$': '<rootDir>/src/$1',
    '^react-native-worklets$': 'react-native-worklets/src/mock',
    '^@gorhom/bottom-sheet$': '<rootDir>/src/testing/bottomSheet.tsx',
    // The back end runs on Node, though the tests of the app don't.
    '^pdfkit$': '<rootDir>/node_modules/pdfkit/js/pdfkit.js',
    '^@react-native-async-storage/async-storage$':
      '@react-native-async-storage/async-storage/jest/async-storage-mock',
  },
  transform: {
    ...transform,
    [CODE]: ['<rootDir>/tools/test-transform.cjs', { ...options, transformer }],
  },
  transformIgnorePatterns: [],
};
