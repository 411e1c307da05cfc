import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { startSandbox } from '@tolvik/sandbox/server';
import { buildForBrowser } from '../e2e/build.ts';

/**
 * Builds the gallery and serves it with a marketplace for the requests of its components. Each call has its own
 * folder, so that several can run at the same time.
 */
export const serveGallery = async () => {
  const folder = mkdtempSync(path.join(tmpdir(), 'gallery-'));
  buildForBrowser(import.meta.dirname, folder);
  const sandbox = await startSandbox({ staticFolder: folder });
  const close = async () => {
    await sandbox.close();
    rmSync(folder, { recursive: true });
  };
  return { address: sandbox.url, close };
};
