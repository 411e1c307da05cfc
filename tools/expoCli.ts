import { createRequire } from 'node:module';

/** Run this file with `process.execPath`: Windows can't spawn the `expo` command, which is a batch file there. */
export const EXPO_CLI = createRequire(import.meta.url).resolve('expo/bin/cli');
