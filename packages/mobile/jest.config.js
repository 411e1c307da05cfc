import { globSync } from 'node:fs';
import { createRequire } from 'node:module';
import path from 'node:path';

const require = createRequire(import.meta.url);
const { dirname } = import.meta;

// Expo's own `fetch` reaches nothing in tests; without it, Node's stays.
process.env.EXPO_PUBLIC_USE_RN_FETCH = '1';

// A worker that needs half a second to give its memory back is "force exited" by Jest, which then suspects the tests.
// Without tidying up it is mostly fast enough; on a busy machine the warning can still come, and means nothing more.
const END_AT_ONCE = "--import=data:text/javascript,process.on('exit',process.exit)";
process.env.NODE_OPTIONS = [process.env.NODE_OPTIONS, END_AT_ONCE].filter(Boolean).join(' ');

/** A dialog needs a page. Tests have none and watch react-native's `Alert` instead. */
const NEEDS_A_PAGE = ['src/integrations/alerts/nativeAlert.web.ts'];

/** Tests meet the same stand-ins as browsers: each `name.web.ts` takes the place of its sibling. */
const standIns = Object.fromEntries(
  globSync('src/**/*.web.{ts,tsx}', { cwd: dirname, exclude: NEEDS_A_PAGE }).map((file) => {
    const module = file.replace(/^src\//, '').replace(/\.web\.tsx?$/, '');
    return [`^@/${module}$`, path.join('<rootDir>', file)];
  }),
);

const plainTypeScript = {
  testEnvironment: 'node',
  transform: { '\\.ts$': ['babel-jest', { presets: [require.resolve('babel-preset-expo')] }] },
};

export default {
  // A machine that does other work too is slow, not wrong: only a test that hangs is ended.
  testTimeout: 120_000,
  maxWorkers: '50%',
  projects: [
    { displayName: 'common', rootDir: path.join(dirname, '../common'), ...plainTypeScript },
    { displayName: 'sandbox', rootDir: path.join(dirname, '../sandbox'), ...plainTypeScript },
    { displayName: 'plugins', rootDir: path.join(dirname, 'plugins'), ...plainTypeScript },
    {
      displayName: 'mobile',
      preset: 'jest-expo',
      rootDir: dirname,
      testMatch: ['<rootDir>/src/**/*.test.{ts,tsx}'],
      setupFiles: ['react-native-gesture-handler/jestSetup', '<rootDir>/jest/setup.ts'],
      resolver: 'react-native-reanimated/jest/resolver.js',
      moduleNameMapper: { ...standIns, '^@/(.*)$': '<rootDir>/src/$1' },
      transformIgnorePatterns: ['node_modules/(react|react-dom|scheduler|moment)/'],
    },
  ],
};
