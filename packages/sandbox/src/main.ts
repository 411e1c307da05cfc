import { parseArgs } from 'node:util';
import { openSandbox } from './openSandbox.ts';

const { values } = parseArgs({ options: { port: { type: 'string' } } });
const sandbox = await openSandbox(values.port ? Number(values.port) : undefined);

for (const signal of ['SIGINT', 'SIGTERM'] as const) {
  process.once(signal, () => void sandbox.close());
}
