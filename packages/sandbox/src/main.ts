import { parseArgs } from 'node:util';
import { getAppSettings } from './appSettings.ts';
import { openSandbox } from './openSandbox.ts';

const { values } = parseArgs({ options: { port: { type: 'string' }, host: { type: 'string' } } });
const sandbox = await openSandbox({ port: Number(values.port ?? 4000), host: values.host });

if (values.host) {
  console.log('Settings for packages/mobile/.env, so that a phone finds it:');
  for (const [name, value] of Object.entries(getAppSettings(sandbox.url))) console.log(`${name}=${value}`);
}

for (const signal of ['SIGINT', 'SIGTERM'] as const) {
  process.once(signal, () => void sandbox.close());
}
