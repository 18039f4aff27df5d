// The whole app as an iPhone and an Android phone run it, against the stand-in back end: see e2e/phones/phone.ts.
const { testTimeout, ...unit } = require('./jest.config');

const BABEL = '\\.[jt]sx?$';

function project(os) {
  const [babelJest, options] = require(`jest-expo/${os}/jest-preset`).transform[BABEL];
  return {
    ...unit,
    preset: `jest-expo/${os}`,
    displayName: os,
    roots: ['<rootDir>/e2e/phones'],
    testMatch: ['**/*.phone.ts'],
    testEnvironment: '<rootDir>/e2e/phones/environment.cjs',
    setupFiles: [...unit.setupFiles, 'react-native-gesture-handler/jestSetup.js', './e2e/phones/standIns.tsx'],
    // Screens count on the compiler's memoising, as in every build.
    transform: {
      [BABEL]: [
        babelJest,
        { ...options, caller: { ...options.caller, engine: 'hermes', supportsReactCompiler: true } },
      ],
    },
  };
}

module.exports = { projects: [project('ios'), project('android')], maxWorkers: 2, testTimeout: 600_000 };
