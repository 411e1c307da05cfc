import { spawn } from 'node:child_process';
import { existsSync } from 'node:fs';
import { createServer } from 'node:net';
import path from 'node:path';
import { getAppSettings } from '@tolvik/sandbox/appSettings';
import { openSandbox } from '@tolvik/sandbox/openSandbox';
import { canWatchFiles } from './canWatchFiles.ts';
import { EXPO_CLI } from './expoCli.ts';

/** Not 8081: `npm run ios` and `npm run android` would use this bundler, which phones can't reach. */
const APP_PORT = 8082;
const APP_FOLDER = path.resolve(import.meta.dirname, '../packages/mobile');

/** Finds the first free port, from `port` upwards. */
const findPort = (port: number): Promise<number> =>
  new Promise((resolve) => {
    const probe = createServer();
    probe.once('error', () => resolve(findPort(port + 1)));
    probe.listen(port, '127.0.0.1', () => probe.close(() => resolve(port)));
  });

/** The developer's own settings. Loaded first, because they take precedence over the URLs of the local marketplace. */
const settingsFile = path.join(APP_FOLDER, '.env');
if (existsSync(settingsFile)) process.loadEnvFile(settingsFile);

const sandbox = await openSandbox();
const unset = Object.entries(getAppSettings(sandbox.url)).filter(([name]) => !process.env[name]);
const { TOLVIK_BASE_URL } = process.env;
if (TOLVIK_BASE_URL)
  console.log(`The app uses the marketplace at ${TOLVIK_BASE_URL} instead, as set in .env.`);
const port = await findPort(APP_PORT);
if (port !== APP_PORT) console.log(`Port ${APP_PORT} is in use: using port ${port}.`);
const canWatch = canWatchFiles(path.dirname(APP_FOLDER));
if (!canWatch)
  console.log('Linux allows no more file watchers: restart `npm start` after each change of the code.');
console.log(`The app opens at http://localhost:${port}, the first time after up to a minute.`);

const app = spawn(process.execPath, [EXPO_CLI, 'start', '--web', '--localhost', '--port', String(port)], {
  cwd: APP_FOLDER,
  // Not a terminal: there, Expo would print a QR code and a menu for phones.
  stdio: ['ignore', 'pipe', 'inherit'],
  env: {
    EXPO_NO_TELEMETRY: '1',
    EXPO_OFFLINE: '1',
    ...process.env,
    // Metro watches no files in CI.
    ...(canWatch ? {} : { CI: '1' }),
    ...Object.fromEntries(unset),
  },
});
app.stdout.pipe(process.stdout);

const end = () => {
  app.kill();
  void sandbox.close();
};
process.once('SIGINT', end);
process.once('SIGTERM', end);
app.once('exit', (code) => {
  void sandbox.close();
  process.exitCode = code ?? 0;
});
