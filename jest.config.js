const { transformIgnorePatterns } = require('jest-expo/web/jest-preset');

module.exports = {
  preset: 'jest-expo/web',
  testEnvironment: '<rootDir>/jest.environment.js',
  setupFilesAfterEnv: ['<rootDir>/jest.setup.js'],
  // As `metro.config.js` has it for browsers
  moduleNameMapper: { '^react-native-svg$': '<rootDir>/platform/svg' },
  // "qr" comes as modules only.
  transformIgnorePatterns: transformIgnorePatterns.map((pattern) => pattern.replace('(?!(', '(?!(qr/|')),
  testTimeout: 30_000,
  // Beside each test file runs a local service.
  maxWorkers: '50%',
  testMatch: ['**/*.test.ts', '**/*.test.tsx'],
  testPathIgnorePatterns: ['/node_modules/', '<rootDir>/e2e/', '<rootDir>/dist/'],
};
