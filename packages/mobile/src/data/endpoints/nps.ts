import { post } from '@/data/http/client';

export const nps = {
  create: (score: number, comment?: string) => post('/net_promoter_scores', { body: { score, comment } }),
};
