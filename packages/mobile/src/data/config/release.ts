import { buildConfig } from './buildConfig';
import { appVersion } from './device';

/** Names this build to the services that count and report. */
export const release = `${appVersion} (${buildConfig.BITRISE_BUILD})`;
