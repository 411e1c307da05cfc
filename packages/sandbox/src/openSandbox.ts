import { CUSTOMERS } from './records/customers.ts';
import { startSandbox } from './server.ts';

/** Prefers the same port each time: the bundler's cache is only valid for one server URL. */
const startOnFreePort = (port: number, host?: string): ReturnType<typeof startSandbox> =>
  startSandbox({ port, host, log: true }).catch((error: NodeJS.ErrnoException) => {
    if (error.code !== 'EADDRINUSE') throw error;
    console.log(`Port ${port} is in use: trying the next one.`);
    return startOnFreePort(port + 1, host);
  });

/** Starts the marketplace for a developer, and prints its URL and the customers to sign in with. */
export const openSandbox = async ({ port = 4000, host }: { port?: number; host?: string } = {}) => {
  const sandbox = await startOnFreePort(port, host);

  console.log(`The marketplace answers at ${sandbox.url}`);
  for (const { user, password } of CUSTOMERS) {
    console.log(`Sign in (${user.country_code}): ${user.email}, password ${password}`);
  }
  return sandbox;
};
