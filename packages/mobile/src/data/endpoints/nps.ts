import { request } from '@/core/http/client';

export const nps = {
  create: (score: number, comment?: string) =>
    request('POST', '/net_promoter_scores', { body: { score, comment } }),
};
