// The whole app as an iPhone and an Android phone run it, against the stand-in back end: see e2e/phones/phone.ts.
const { testTimeout, workerGracefulExitTimeout, ...unit } = require('./jest.config');

process.env.TZ = 'Asia/Taipei';

const BABEL = '\\.[jt]sx?$';

function project(os) {
  const [babelJest, options] = require(`jest-expo/${os}/jest-preset`).transform[BABEL];
  // As the bundler translates: for Hermes, and our own code with the compiler, on whose memoising the screens count.
  const babel = (caller) => [babelJest, { ...options, caller: { ...options.caller, engine: 'hermes', ...caller } }];
  return {
    ...unit,
    preset: `jest-expo/${os}`,
    displayName: os,
    roots: ['<rootDir>/e2e/phones'],
    testMatch: ['**/*.phone.ts'],
    testEnvironment: '<rootDir>/e2e/phones/environment.cjs',
    setupFiles: [...unit.setupFiles, 'react-native-gesture-handler/jestSetup.js', './e2e/phones/standIns.tsx'],
    transform: {
      '/node_modules/.*\\.[jt]sx?$': babel({ isNodeModule: true }),
      [BABEL]: babel({ supportsReactCompiler: true }),
    },
  };
}

module.exports = {
  projects: [project('ios'), project('android')],
  maxWorkers: 2,
  testTimeout,
  workerGracefulExitTimeout,
};
