import type { Config } from '@tolvik/common/config';
import { get } from '@/data/http/client';
import type { Wrapped } from './answers';
import { LAUNCH_TIMEOUT_MS } from './timeouts';

export const config = {
  get: () => get<Wrapped<Config>>('/config', { timeout: LAUNCH_TIMEOUT_MS }),
};
