import type { AdministrativeDocuments } from '@tolvik/common/administrativeDocuments';
import { fillLists } from '@tolvik/common/fillLists';
import { getRecord } from './responses';

export const administrativeDocuments = {
  get: async () => {
    const { data } = await getRecord<AdministrativeDocuments>('/customer/administrative_documents');
    return { data: fillLists(data, 'tax', 'caf') };
  },
};
