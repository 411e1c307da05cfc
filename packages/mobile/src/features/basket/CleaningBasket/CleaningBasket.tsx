import type { CleaningPrestation, PrestationOption, Universe } from '@tolvik/common/catalogue/types';
import type { DateTime } from '@tolvik/common/dates/localDateTime';
import type { CleaningPrices } from '@tolvik/common/pricing/types';
import { memo } from 'react';
import type { BasketViewProps, MembershipProps } from '../basketViewProps';
import { BasketSections } from '../shared/lines/BasketSections';

export type CleaningBasketProps = BasketViewProps &
  MembershipProps & {
    prices: CleaningPrices;
    /** The day chosen on the calendar. */
    appointmentDate?: DateTime | null;
    cleaningPrestation?: CleaningPrestation;
    cleaningPrestationOptions?: PrestationOption[];
    duration?: number | null;
    hasPets?: boolean | null;
    universeReference: Universe['reference'];
    weeklyRecurrence?: number | null;
    weeklyRecurrences?: Universe['weekly_recurrences'];
    /** Whether a change is meant for all sessions of a regular cleaning. */
    shouldUpdateAllOccurrences: boolean;
  };

export const CleaningBasket = memo(function CleaningBasket({ children }: CleaningBasketProps) {
  return <BasketSections footer={children} />;
});
