// The preset's phone is in New York. In another zone of this machine, some rules would take another day for today.
process.env.TZ = 'America/New_York';

module.exports = {
  preset: 'jest-expo',
  resolver: 'react-native-reanimated/jest/resolver.js',
  setupFiles: ['@shopify/flash-list/jestSetup.js', './jest.engine.js', './jest.setup.js'],
  moduleNameMapper: { '^@/(.*)$': '<rootDir>/src/$1' },
  roots: ['<rootDir>/src'],
  // Only what hangs should fail by time: the first run on a busy machine takes long to translate the packages.
  testTimeout: 600_000,
  // A worker takes longer than half a second to end, and would be said to leak.
  workerGracefulExitTimeout: 10_000,
  transformIgnorePatterns: [
    '/node_modules/(?!(react-native|@react-native|expo|@expo|@react-navigation|standard-navigation|@shopify/flash-list|marked|htmlparser2|dom|entities|react-redux|@reduxjs|redux|immer|reselect|supercluster|kdbush|cookie))',
    '/node_modules/react-native-reanimated/plugin/',
    '/node_modules/@react-native/babel-preset/',
  ],
};
