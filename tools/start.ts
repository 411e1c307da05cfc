import { spawn } from 'node:child_process';
import { createServer } from 'node:net';
import path from 'node:path';
import { openSandbox } from '../packages/sandbox/src/openSandbox.ts';

const APP_PORT = 8081;

/** The first free port from this one on. */
const findPort = (port: number): Promise<number> =>
  new Promise((resolve) => {
    const probe = createServer();
    probe.once('error', () => resolve(findPort(port + 1)));
    probe.listen(port, () => probe.close(() => resolve(port)));
  });

const sandbox = await openSandbox();
const port = await findPort(APP_PORT);
if (port !== APP_PORT) console.log(`Port ${APP_PORT} is taken, another one serves.`);
console.log(`The app opens at http://localhost:${port}`);

const app = spawn('expo', ['start', '--web', '--offline', '--port', String(port)], {
  cwd: path.resolve(import.meta.dirname, '../packages/mobile'),
  stdio: 'inherit',
  env: {
    EXPO_NO_TELEMETRY: '1',
    TOLVIK_BASE_URL: sandbox.url,
    IP_API_URL: sandbox.url,
    WOOSMAP_API_URL: sandbox.url,
    ...process.env,
  },
});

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
