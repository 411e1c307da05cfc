import type { UniverseReference } from '@tolvik/common/catalogue/references';
import type { Universe } from '@tolvik/common/catalogue/types';
import { formatUniverseDate } from '@tolvik/common/catalogue/universeAtDate';
import { universeMapper } from '@tolvik/common/catalogue/universeMapper';
import type { DateTime } from '@tolvik/common/dates/localDateTime';
import { get } from '@/core/http/client';
import { pathSegment } from '@/core/http/url';
import { type MaybeWrapped, readRecord } from './responses';

type UniverseAtDate = { date: DateTime; reference: UniverseReference };

export const universes = {
  get: () => get<MaybeWrapped<Universe[]>>('/universes', { query: { with_disabled: 1 } }),
  getAtDate: async ({ date, reference }: UniverseAtDate) => {
    const path = `/universes/${pathSegment(reference)}/at/${formatUniverseDate(date)}`;
    return universeMapper(readRecord(await get<Universe | null>(path)));
  },
};
