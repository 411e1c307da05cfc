import type { Config } from '@tolvik/common/config';
import { get } from '@/core/http/client';
import type { MaybeWrapped } from './responses';

export const config = {
  get: () => get<MaybeWrapped<Config>>('/config'),
};
