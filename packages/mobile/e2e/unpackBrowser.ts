import { execFileSync, spawnSync } from 'node:child_process';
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

/** For Linux machines with an x64 processor and without an installed browser. */
export const unpackBrowser = () => {
  if (!existsSync(FOLDER)) unpack();
  const executablePath = path.join(FOLDER, 'chromium');
  if (spawnSync(executablePath, ['--version']).status === 0) return { executablePath };
  // The machine lacks system libraries or fonts that the browser needs: use those from the package.
  const env = {
    ...process.env,
    LD_LIBRARY_PATH: path.join(FOLDER, 'al2023/lib'),
    FONTCONFIG_PATH: path.join(FOLDER, 'fonts'),
  };
  return { executablePath, env };
};
