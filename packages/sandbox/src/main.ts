import { networkInterfaces } from 'node:os';
import { readOptions } from '../../../tools/readOptions.ts';
import { getAppSettings } from './appSettings.ts';
import { openSandbox } from './openSandbox.ts';

const { values } = readOptions({ options: { port: { type: 'string' }, host: { type: 'string' } } });
const addresses = Object.values(networkInterfaces()).flatMap((network = []) =>
  network.filter(({ family, internal }) => family === 'IPv4' && !internal).map(({ address }) => address),
);
if (values.host && !addresses.includes(values.host)) {
  console.error(
    `This computer does not have the address ${values.host}. Choose from ${addresses.join(', ')}.`,
  );
  process.exit(1);
}

const sandbox = await openSandbox({ port: Number(values.port ?? 4000), host: values.host });

if (values.host) {
  console.log('Settings for packages/mobile/.env, so that a phone finds it:');
  for (const [name, value] of Object.entries(getAppSettings(sandbox.url))) console.log(`${name}=${value}`);
}

for (const signal of ['SIGINT', 'SIGTERM'] as const) {
  process.once(signal, () => void sandbox.close());
}
