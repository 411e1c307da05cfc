import { execFileSync } from 'node:child_process';
import { existsSync, mkdtempSync, renameSync, rmSync } from 'node:fs';
import path from 'node:path';
import { fileURLToPath } from 'node:url';

/** Next to the compressed browser, so that an update of the package removes both. */
const FOLDER = fileURLToPath(new URL('../unpacked', import.meta.resolve('@sparticuz/chromium')));

/** Unpacks into a temporary folder and renames it, so that parallel or interrupted runs never use half a browser. */
const unpack = () => {
  const part = mkdtempSync(`${FOLDER}-`);
  execFileSync(process.execPath, [path.join(import.meta.dirname, 'unpackFiles.ts')], {
    stdio: ['ignore', 'ignore', 'inherit'],
    env: { ...process.env, TMPDIR: part },
  });
  try {
    renameSync(part, FOLDER);
  } catch (error) {
    rmSync(part, { recursive: true });
    if (!existsSync(FOLDER)) throw error;
  }
};

/**
 * Launch options for the browser from npm, which runs on Linux with an x64 processor. It uses the libraries and fonts of
 * its package: some machines lack them, and other fonts would change the layout.
 */
export const unpackBrowser = () => {
  if (!existsSync(FOLDER)) unpack();
  return {
    executablePath: path.join(FOLDER, 'chromium'),
    env: {
      ...process.env,
      LD_LIBRARY_PATH: path.join(FOLDER, 'al2023/lib'),
      FONTCONFIG_PATH: path.join(FOLDER, 'fonts'),
    },
  };
};
