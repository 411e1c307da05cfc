import type { Config } from '@tolvik/common/config';
import { get } from '@/core/http/client';
import type { MaybeWrapped } from './responses';
import { LAUNCH_TIMEOUT_MS } from './timeouts';

export const config = {
  get: () => get<MaybeWrapped<Config>>('/config', { timeout: LAUNCH_TIMEOUT_MS }),
};
