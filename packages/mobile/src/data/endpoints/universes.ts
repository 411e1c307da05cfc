import type { Universe } from '@tolvik/common/catalogue/types';
import { get } from '@/data/http/client';
import type { Wrapped } from './answers';
import { LAUNCH_TIMEOUT_MS } from './timeouts';

export const universes = {
  get: () =>
    get<Wrapped<Universe[]>>('/universes', { query: { with_disabled: 1 }, timeout: LAUNCH_TIMEOUT_MS }),
};
