import { execFileSync } from 'node:child_process';
import path from 'node:path';
import { EXPO_CLI } from '../../../tools/expoCli.ts';

/** Where the browser build is saved. Two test runs at the same time need different folders: set BUILD_FOLDER. */
export const BUILD_FOLDER = process.env.BUILD_FOLDER ?? path.resolve(import.meta.dirname, '../dist/web');

/** Creates a browser build, by default that of the app. */
export const buildForBrowser = (project = path.resolve(import.meta.dirname, '..'), folder = BUILD_FOLDER) => {
  console.log('Building for the browser, which can take a minute.');
  execFileSync(process.execPath, [EXPO_CLI, 'export', '--platform', 'web', '--output-dir', folder], {
    cwd: project,
    stdio: ['ignore', 'ignore', 'inherit'],
    // Ignores the developer's .env file, so that tests give the same results everywhere.
    env: { ...process.env, EXPO_NO_DOTENV: '1', EXPO_NO_TELEMETRY: '1', EXPO_OFFLINE: '1', CI: '1' },
  });
  return folder;
};
