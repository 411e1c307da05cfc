import { accessSync, constants, existsSync } from 'node:fs';
import path from 'node:path';
import type { LaunchOptions } from 'playwright-core';
import { unpackBrowser } from './unpackBrowser.ts';

const NAMES = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];

const isExecutable = (file: string) => {
  try {
    accessSync(file, constants.X_OK);
    return true;
  } catch {
    return false;
  }
};

/** How Playwright starts the browser: the one named by CHROMIUM_PATH, else the installed one, else our own. */
export const findBrowser = (): Pick<LaunchOptions, 'executablePath' | 'channel' | 'env'> => {
  const { CHROMIUM_PATH, PATH = '' } = process.env;
  const installed = PATH.split(path.delimiter).flatMap((folder: string) =>
    NAMES.map((name) => path.join(folder, name)),
  );
  const executablePath = [CHROMIUM_PATH, ...installed].find((file) => file && isExecutable(file));
  if (executablePath) return { executablePath };
  if (process.platform === 'linux') return unpackBrowser();
  return { channel: existsSync('/Applications/Google Chrome.app') ? 'chrome' : 'msedge' };
};
