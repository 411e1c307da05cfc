import { CUSTOMERS } from './records/customers.ts';
import { startSandbox } from './server.ts';

/** On this port or the next free one: the app then finds its build for that address again. */
const startOnFreePort = (port: number, host?: string): ReturnType<typeof startSandbox> =>
  startSandbox({ port, host, log: true }).catch((error: NodeJS.ErrnoException) => {
    if (error.code !== 'EADDRINUSE') throw error;
    console.log(`Port ${port} is taken, another one serves.`);
    return startOnFreePort(port + 1, host);
  });

/** Opens the marketplace for a person to use: says where it is and who can sign in. */
export const openSandbox = async ({ port = 4000, host }: { port?: number; host?: string } = {}) => {
  const sandbox = await startOnFreePort(port, host);

  console.log(`The marketplace answers at ${sandbox.url}`);
  for (const { user, password } of CUSTOMERS) {
    console.log(`Sign in (${user.country_code}): ${user.email}, password ${password}`);
  }
  return sandbox;
};
