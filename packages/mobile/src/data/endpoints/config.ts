import type { Config } from '@tolvik/common/config';
import { get } from '@/data/http/client';
import type { Wrapped } from './answers';

export const config = {
  get: () => get<Wrapped<Config>>('/config'),
};
