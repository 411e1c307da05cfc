import { initEnv } from './environment';
import { settings } from './settings';

/** The settings fixed at build time, by name. */
export const buildConfig = settings;

initEnv(buildConfig.ENV);
