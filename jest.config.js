const android = require('jest-expo/android/jest-preset')
const {variablesForSandbox} = require('./scripts/tools/settings.ts')

// The tests run in the time zone of Jayapura, two hours ahead of the server's. So a test fails when
// code takes the server's time for the phone's.
process.env.TZ = 'Asia/Jayapura'

Object.assign(process.env, variablesForSandbox())

const SCRIPTS = '\\.[jt]sx?$'
const [babelJest, babelOptions] = android.transform[SCRIPTS]

/** Every unit and component test runs as Android, compiled like the release build. */
module.exports = {
  preset: 'jest-expo/android',
  testEnvironment: '<rootDir>/scripts/jest/environment.js',
  roots: ['<rootDir>/src', '<rootDir>/sandbox'],
  testMatch: ['**/*.test.ts?(x)'],
  transform: {
    [SCRIPTS]: [
      babelJest,
      {
        ...babelOptions,
        plugins: [require.resolve('./scripts/babel/importInJest.js')],
        caller: {...babelOptions.caller, supportsReactCompiler: true},
      },
    ],
  },
  transformIgnorePatterns: [
    '/node_modules/(?!(react-native|@react-native|expo|@expo|@react-navigation|standard-navigation|@shopify/flash-list|htmlparser2|entities|dom(handler|utils|elementtype|-serializer)))',
    '/node_modules/@react-native/babel-preset/',
  ],
  resolver: '<rootDir>/scripts/jestResolver.js',
  moduleNameMapper: {'^@/(.*)$': '<rootDir>/src/$1'},
  setupFiles: ['<rootDir>/src/testing/nativeDoubles.ts'],
  setupFilesAfterEnv: ['<rootDir>/src/testing/setup.ts'],
  // Jest's default is one worker fewer. But the tests often wait for answers and timers.
  maxWorkers: '100%',
  // A worker keeps the compiled code of every test file that started the whole app. Above this
  // size, Jest replaces the worker.
  workerIdleMemoryLimit: '700MB',
  passWithNoTests: false,
  testTimeout: 30_000,
}
