import { settings } from '@/core/config/settings';
import { initEnv } from './environment';

/** The settings that are fixed at build time. */
export const buildConfig = settings;

initEnv(buildConfig.ENV);
