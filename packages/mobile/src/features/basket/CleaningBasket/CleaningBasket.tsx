import type { CleaningPrestation, PrestationOption, Universe } from '@tolvik/common/catalogue/types';
import type { DateTime } from '@tolvik/common/dates/localDateTime';
import type { CleaningPrices } from '@tolvik/common/pricing/types';
import { isWanted } from '@tolvik/common/pros/choices';
import { memo } from 'react';
import type { BasketViewProps, MembershipProps } from '../basketViewProps';
import { Address } from '../shared/Address/Address';
import { MultipleCleaningAppointments } from '../shared/appointments/MultipleCleaningAppointments';
import { SingleCleaningAppointments } from '../shared/appointments/SingleCleaningAppointments';
import { BasketSections } from '../shared/lines/BasketSections';
import { MembershipCard } from '../shared/MembershipCard/cleaning/MembershipCard';
import { CleaningProSection } from '../shared/ProChoices/CleaningProSection';
import { MultiplePrestationsPrices } from './MultiplePrestationsPrices';
import { SinglePrestationsPrices } from './SinglePrestationsPrices';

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

export const CleaningBasket = memo(function CleaningBasket({
  address,
  addressDetails,
  setAddressDetails,
  hasFreeParking,
  toggleHasFreeParking,
  appointment,
  appointmentDate,
  mode,
  proChoices,
  weeklyRecurrence,
  weeklyRecurrences,
  shouldUpdateAllOccurrences,
  screenName,
  shouldShowMembershipCard,
  canSubscribeToMembership = false,
  setIsMembershipRequested,
  openMembershipPaywall,
  children,
  ...priced
}: CleaningBasketProps) {
  const { cleaningPrestation, duration, hasMembership, prices, universeReference, user } = priced;
  const isCreation = mode === 'creation';
  const isRecurring = Boolean(cleaningPrestation?.is_recurrent) && (isCreation || shouldUpdateAllOccurrences);
  const wantedProChoices = proChoices.filter(isWanted);
  // Only once the rest is chosen does a customer wonder who will come.
  const showsPros = wantedProChoices.length > 0 || (isCreation && screenName === 'Recap');
  return (
    <BasketSections footer={children}>
      {address?.address ? (
        <Address
          address={address}
          addressDetails={addressDetails}
          hasFreeParking={hasFreeParking}
          setAddressDetails={setAddressDetails}
          toggleHasFreeParking={toggleHasFreeParking}
        />
      ) : null}
      {isRecurring ? (
        <MultiplePrestationsPrices
          {...priced}
          mode={mode}
          weeklyRecurrence={weeklyRecurrence}
          weeklyRecurrences={weeklyRecurrences}
        />
      ) : (
        <SinglePrestationsPrices {...priced} mode={mode} isOpen={screenName === 'RecurrenceOrderDetails'} />
      )}
      {isRecurring ? (
        <MultipleCleaningAppointments
          appointment={appointment}
          appointmentDate={appointmentDate}
          weeklyRecurrence={weeklyRecurrence}
        />
      ) : (
        <SingleCleaningAppointments appointment={appointment} appointmentDate={appointmentDate} />
      )}
      {showsPros ? <CleaningProSection wantedProChoices={wantedProChoices} /> : null}
      {shouldShowMembershipCard ? (
        <MembershipCard
          isMembershipRequested={hasMembership}
          canSubscribeToMembership={canSubscribeToMembership && Boolean(setIsMembershipRequested)}
          setIsMembershipRequested={setIsMembershipRequested}
          openMembershipPaywall={openMembershipPaywall}
          universeReference={universeReference}
          screenName={screenName}
          prices={prices}
          mode={mode}
          duration={duration}
          user={user}
          cleaningPrestation={cleaningPrestation}
        />
      ) : null}
    </BasketSections>
  );
});
