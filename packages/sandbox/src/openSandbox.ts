import { CUSTOMERS } from './records/customers.ts';
import { startSandbox } from './server.ts';

/** Opens the marketplace for a person to use: says where it is and who can sign in. */
export const openSandbox = async (port = 4000) => {
  const sandbox = await startSandbox({ port, log: true }).catch((error: NodeJS.ErrnoException) => {
    if (error.code !== 'EADDRINUSE') throw error;
    console.log(`Port ${port} is taken, another one serves.`);
    return startSandbox({ log: true });
  });

  console.log(`The marketplace answers at ${sandbox.url}`);
  for (const { user, password } of CUSTOMERS) {
    console.log(`Sign in (${user.country_code}): ${user.email}, password ${password}`);
  }
  return sandbox;
};
