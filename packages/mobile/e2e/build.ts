import { execFileSync } from 'node:child_process';
import path from 'node:path';

/** Where the browser build lies: BUILD_FOLDER keeps two runs at the same time apart. */
export const BUILD_FOLDER = process.env.BUILD_FOLDER ?? path.resolve(import.meta.dirname, '../dist/web');

/** Makes the browser build that the tests open. */
export const buildForBrowser = (project = path.resolve(import.meta.dirname, '..'), folder = BUILD_FOLDER) => {
  execFileSync('expo', ['export', '--platform', 'web', '--output-dir', folder], {
    cwd: project,
    stdio: ['ignore', 'ignore', 'inherit'],
    // A developer's own .env must not change what the tests see.
    env: { ...process.env, EXPO_NO_DOTENV: '1', EXPO_NO_TELEMETRY: '1', EXPO_OFFLINE: '1', CI: '1' },
  });
  return folder;
};
