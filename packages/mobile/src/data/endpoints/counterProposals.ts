import type { BookingType, CounterProposal } from '@tolvik/common/bookings/types';
import { fillLists } from '@tolvik/common/fillLists';
import { put, request } from '@/core/http/client';
import { pathSegment } from '@/core/http/url';
import { bookingPath } from './bookingPath';
import { type DataResponse, getList, requireData } from './responses';

/** What should happen to a potential after the customer has refused a proposal. */
export type RefusedProposal = {
  option: 'add_disponibility' | 'accept_other_pros' | 'cancel' | 'wait' | null;
  comment: null;
  /** Whether pros may propose other times again. */
  counter_proposal_auto: boolean;
};

type Acceptance = { orders?: { public_id: string; type: BookingType }[] };

const path = (id: string) => `/customer/counter_proposals/${pathSegment(id)}`;

export const counterProposals = {
  getAll: async (potentialId: string) => {
    const path = `${bookingPath('potential', potentialId)}/counter_proposals`;
    const { data } = await getList<CounterProposal>(path);
    return { data: data.map((proposal) => fillLists(proposal, 'appointments')) };
  },
  accept: (id: string, appointment: string) =>
    requireData(put<DataResponse<Acceptance>>(`${path(id)}/accept`, { body: { appointment } })),
  refuse: (id: string, proposal: RefusedProposal) =>
    request('PUT', `${path(id)}/refuse`, { body: { proposal } }),
};
