const { standIns } = require('./settings/sandboxOnly')

// Far from the bank's time zone, so that code that uses the phone's day instead of the bank's fails.
process.env.TZ = 'Pacific/Auckland'

const packages = [
  '(jest-)?react-native',
  '@react-native(-community)?',
  'expo(nent)?',
  '@expo(nent)?',
  '@react-navigation',
  '@noble',
  'react-redux',
  '@reduxjs',
  'immer',
  'redux',
  'reselect',
  'i18next',
  'react-i18next',
  'standard-navigation',
  'lucide-react-native',
  'country-flag-icons',
  'country-to-currency',
  'marked',
]
const swc = [
  '@swc/jest',
  {
    jsc: {
      parser: { syntax: 'typescript', tsx: true },
      transform: { react: { runtime: 'automatic' } },
      target: 'es2022',
    },
    module: { type: 'commonjs', strictMode: false },
  },
]
const transformIgnorePatterns = [`node_modules/(?!(${packages.join('|')}))`]
const moduleNameMapper = {
  '^@/(.*)$': '<rootDir>/src/$1',
  // The CommonJS version, as Jest doesn't transform the one for bundlers.
  '^lucide-react-native/icons/(.*)$': '<rootDir>/node_modules/lucide-react-native/dist/cjs/icons/$1.js',
}
const moduleFileExtensions = [...standIns, 'js', 'mjs', 'cjs', 'jsx', 'ts', 'tsx', 'json', 'node']
const setupFiles = ['<rootDir>/scripts/jest/settings.js']

module.exports = {
  // The first test of a screen loads half the app, which takes longer on a busy machine.
  testTimeout: 20_000,
  // A worker that has loaded that much takes long to exit. Jest would report it as a test that keeps running.
  workerGracefulExitTimeout: 10_000,
  reporters: ['<rootDir>/scripts/jest/reporter.js', 'summary'],
  projects: [
    {
      displayName: 'logic',
      testEnvironment: 'node',
      testMatch: ['<rootDir>/{src,sandbox,settings,scripts}/**/*.test.ts'],
      transform: { '\\.[jt]sx?$': swc },
      transformIgnorePatterns,
      moduleFileExtensions,
      moduleNameMapper: { ...moduleNameMapper, '\\.png$': '<rootDir>/scripts/jest/picture.js' },
      setupFiles,
    },
    {
      displayName: 'ui',
      preset: 'jest-expo',
      // Animations run as in a browser, as Jest lacks the phone's animation engine.
      resolver: 'react-native-reanimated/jest/resolver',
      testMatch: ['<rootDir>/src/**/*.test.tsx'],
      transform: { '^.+/src/.+\\.tsx?$': swc, ...require('jest-expo/jest-preset').transform },
      transformIgnorePatterns,
      moduleFileExtensions,
      moduleNameMapper,
      setupFiles: [...require('jest-expo/jest-preset').setupFiles, ...setupFiles, '<rootDir>/scripts/jest/ui.js'],
    },
  ],
}
