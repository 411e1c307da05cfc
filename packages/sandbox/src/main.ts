import { parseArgs } from 'node:util';
import { CUSTOMERS } from './records/customers.ts';
import { startSandbox } from './server.ts';

const { values } = parseArgs({ options: { port: { type: 'string', default: '4000' } } });
const port = Number(values.port);

const sandbox = await startSandbox({ port, log: true }).catch((error: NodeJS.ErrnoException) => {
  if (error.code !== 'EADDRINUSE') throw error;
  console.log(`Port ${port} is taken, another one serves.`);
  return startSandbox({ log: true });
});

console.log(`The marketplace answers at ${sandbox.url}`);
for (const { user, password } of CUSTOMERS) {
  console.log(`Sign in (${user.country_code}): ${user.email}, password ${password}`);
}

for (const signal of ['SIGINT', 'SIGTERM'] as const) {
  process.once(signal, () => void sandbox.close());
}
