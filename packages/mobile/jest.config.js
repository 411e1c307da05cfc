import { createRequire } from 'node:module';
import path from 'node:path';
import { listFiles } from '../../tools/listFiles.ts';

const require = createRequire(import.meta.url);
const { dirname } = import.meta;

// React has no test helpers in production mode, which some developers set for all their commands.
process.env.NODE_ENV = 'test';

// Keeps Node's `fetch`: Expo's own has no network access in tests.
process.env.EXPO_PUBLIC_USE_RN_FETCH = '1';

// Jest force-exits a worker that takes more than 500 ms to free its memory, and then warns about leaking tests.
// Exiting without this cleanup avoids most of these warnings. Ignore those that still appear on a busy machine.
const EXIT_IMMEDIATELY = "--import=data:text/javascript,process.on('exit',process.exit)";
process.env.NODE_OPTIONS = [process.env.NODE_OPTIONS, EXIT_IMMEDIATELY].filter(Boolean).join(' ');

/** Needs a DOM, which tests don't have: they use React Native's `Alert` instead. */
const NEEDS_DOM = ['src/integrations/alerts/nativeAlert.web.ts'];

/** Tests use the same stand-ins as browsers: `name.web.ts` replaces `name.ts`. */
const standIns = Object.fromEntries(
  listFiles('src/**/*.web.{ts,tsx}', { cwd: dirname, exclude: NEEDS_DOM }).map((file) => {
    const module = file.replace(/^src\//, '').replace(/\.web\.tsx?$/, '');
    return [`^@/${module}$`, `<rootDir>/${file}`];
  }),
);

const plainTypeScript = {
  testEnvironment: 'node',
  transform: { '\\.ts$': ['babel-jest', { presets: [require.resolve('babel-preset-expo')] }] },
};

export default {
  // Long, because a busy machine is slow. Only a test that hangs should fail.
  testTimeout: process.env.CI ? 120_000 : 30_000,
  maxWorkers: '50%',
  projects: [
    { displayName: 'common', rootDir: path.join(dirname, '../common'), ...plainTypeScript },
    { displayName: 'sandbox', rootDir: path.join(dirname, '../sandbox'), ...plainTypeScript },
    { displayName: 'plugins', rootDir: path.join(dirname, 'plugins'), ...plainTypeScript },
    { displayName: 'tools', rootDir: path.join(dirname, '../../tools'), ...plainTypeScript },
    {
      displayName: 'mobile',
      preset: 'jest-expo',
      rootDir: dirname,
      testMatch: ['<rootDir>/src/**/*.test.{ts,tsx}'],
      setupFiles: ['react-native-gesture-handler/jestSetup', '<rootDir>/src/testing/setup.ts'],
      resolver: 'react-native-reanimated/jest/resolver.js',
      moduleNameMapper: { ...standIns, '^@/(.*)$': '<rootDir>/src/$1' },
      transformIgnorePatterns: ['node_modules/(react|react-dom|scheduler|moment)/'],
    },
  ],
};
