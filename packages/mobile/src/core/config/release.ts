import { buildConfig } from './buildConfig';
import { appVersion } from './device';

/** Identifies this build in analytics and error reports. */
export const release = `${appVersion} (${buildConfig.BITRISE_BUILD})`;
