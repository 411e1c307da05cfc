import { accessSync, constants, existsSync } from 'node:fs';
import path from 'node:path';
import type { LaunchOptions } from 'playwright-core';
import { unpackBrowser } from './unpackBrowser.ts';

const NAMES = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];
const MAC_APPS = [
  { channel: 'chrome', app: '/Applications/Google Chrome.app' },
  { channel: 'msedge', app: '/Applications/Microsoft Edge.app' },
];

const isExecutable = (file: string) => {
  try {
    accessSync(file, constants.X_OK);
    return true;
  } catch {
    return false;
  }
};

/**
 * Launch options for the browser: the one in CHROMIUM_PATH, else the one from npm, so that tests give the same results
 * everywhere. It only runs on Linux with an x64 processor: other computers use an installed browser.
 */
export const findBrowser = (): Pick<LaunchOptions, 'executablePath' | 'channel' | 'env'> => {
  const { CHROMIUM_PATH, PATH = '' } = process.env;
  if (CHROMIUM_PATH) return { executablePath: CHROMIUM_PATH };
  if (process.platform === 'linux' && process.arch === 'x64') return unpackBrowser();
  const installed = PATH.split(path.delimiter).flatMap((folder: string) =>
    NAMES.map((name) => path.join(folder, name)),
  );
  const executablePath = installed.find(isExecutable);
  if (executablePath) return { executablePath };
  // Part of Windows.
  if (process.platform === 'win32') return { channel: 'msedge' };
  const installedApp = MAC_APPS.find(({ app }) => existsSync(app));
  if (installedApp) return { channel: installedApp.channel };
  throw new Error('No browser found: install Chrome, or set CHROMIUM_PATH to the path of Chromium.');
};
