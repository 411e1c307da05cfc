import { accessSync, constants } from 'node:fs';
import path from 'node:path';

const NAMES = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];

const isExecutable = (file: string) => {
  try {
    accessSync(file, constants.X_OK);
    return true;
  } catch {
    return false;
  }
};

/** The browser named by CHROMIUM_PATH, else the one that is installed. */
export const findChromium = () => {
  const { CHROMIUM_PATH, PATH = '' } = process.env;
  const installed = PATH.split(path.delimiter).flatMap((folder: string) =>
    NAMES.map((name) => path.join(folder, name)),
  );
  const found = [CHROMIUM_PATH, ...installed].find((file) => file && isExecutable(file));
  if (!found)
    throw new Error(
      'No browser found: install Chromium (Debian: apt-get install chromium) or set CHROMIUM_PATH.',
    );
  return found;
};
