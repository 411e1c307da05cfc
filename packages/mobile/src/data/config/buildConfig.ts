import { settings } from '@/data/config/settings';
import { initEnv } from './environment';

/** The settings fixed at build time, by name. */
export const buildConfig = settings;

initEnv(buildConfig.ENV);
