import type { AdministrativeDocuments } from '@tolvik/common/administrativeDocuments';
import { get } from '@/data/http/client';
import type { Answer } from './answers';

export const administrativeDocuments = {
  get: () => get<Answer<AdministrativeDocuments>>('/customer/administrative_documents'),
};
