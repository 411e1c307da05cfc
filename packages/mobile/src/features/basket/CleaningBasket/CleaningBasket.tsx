import type { CleaningPrestation, PrestationOption, Universe } from '@tolvik/common/catalogue/types';
import type { DateTime } from '@tolvik/common/dates/localDateTime';
import { getCleaningAmounts } from '@tolvik/common/pricing/basketLines';
import type { CleaningPrices } from '@tolvik/common/pricing/types';
import { isWanted } from '@tolvik/common/pros/choices';
import { memo } from 'react';
import type { BasketViewProps, MembershipProps } from '../basketViewProps';
import { PromoCode } from '../PromoCode/PromoCode';
import { Address } from '../shared/Address/Address';
import { MultipleCleaningAppointments } from '../shared/appointments/MultipleCleaningAppointments';
import { getRecurrentFrequencyText, getSpotFrequencyText } from '../shared/cleaning/getFrequencyText';
import { PrestationsPrices } from '../shared/cleaning/PrestationsPrices';
import { BasketSections } from '../shared/lines/BasketSections';
import { MembershipCard } from '../shared/MembershipCard/cleaning/MembershipCard';
import { CleaningProSection } from '../shared/ProChoices/CleaningProSection';

export type CleaningBasketProps = BasketViewProps &
  MembershipProps & {
    prices: CleaningPrices;
    /** The day chosen on the calendar. */
    appointmentDate?: DateTime | null;
    cleaningPrestation?: CleaningPrestation;
    cleaningPrestationOptions?: PrestationOption[];
    duration?: number | null;
    hasPets?: boolean | null;
    weeklyRecurrence?: number | null;
    weeklyRecurrences?: Universe['weekly_recurrences'];
    /** Whether a change applies to all sessions of a regular cleaning. */
    shouldUpdateAllOccurrences: boolean;
  };

/** The cleaning with its prices and, in a new booking, the promo code. */
function Prestations({ isRecurring, ...props }: CleaningBasketProps & { isRecurring: boolean }) {
  const { mode, cleaningPrestation, duration, hasMembership, prices } = props;
  const { reduction, hourlyPriceReduction } = prices.membership;
  const saving = duration ? reduction : hourlyPriceReduction;
  const { giftValue } = getCleaningAmounts(prices, hasMembership);
  return (
    <>
      {isRecurring ? (
        <PrestationsPrices
          {...props}
          isRecurrent
          frequencyText={getRecurrentFrequencyText(props.weeklyRecurrence, props.weeklyRecurrences)}
        />
      ) : (
        <PrestationsPrices
          {...props}
          isRecurrent={false}
          frequencyText={getSpotFrequencyText()}
          membershipReduction={hasMembership ? saving : 0}
        />
      )}
      {mode === 'creation' && cleaningPrestation ? <PromoCode hasGift={Boolean(giftValue)} /> : null}
    </>
  );
}

/** Every section gets all props and reads only those that it needs. */
export const CleaningBasket = memo(function CleaningBasket(props: CleaningBasketProps) {
  const { address, cleaningPrestation, mode, screenName, hasMembership } = props;
  const isCreation = mode === 'creation';
  const isRecurring =
    Boolean(cleaningPrestation?.is_recurrent) && (isCreation || props.shouldUpdateAllOccurrences);
  const wantedProChoices = props.proChoices.filter(isWanted);
  // Without wanted pros, this section only appears on the recap of a new booking.
  const showsPros = wantedProChoices.length > 0 || (isCreation && screenName === 'Recap');
  return (
    <BasketSections footer={props.children}>
      {address?.address ? <Address {...props} /> : null}
      <Prestations {...props} isRecurring={isRecurring} />
      <MultipleCleaningAppointments
        {...props}
        weeklyRecurrence={isRecurring ? props.weeklyRecurrence : undefined}
      />
      {showsPros ? <CleaningProSection wantedProChoices={wantedProChoices} /> : null}
      {props.shouldShowMembershipCard && cleaningPrestation ? (
        <MembershipCard
          {...props}
          cleaningPrestation={cleaningPrestation}
          isMembershipRequested={hasMembership}
        />
      ) : null}
    </BasketSections>
  );
});
