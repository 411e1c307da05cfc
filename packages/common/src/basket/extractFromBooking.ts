/*
 * Converts the parts of a booking into the shapes that the basket holds. The functions are
 * independent of one another and leave the booking unchanged. They replace the nulls of the server
 * with what the basket expects: an empty list, an empty code or undefined.
 */
import type { PostalAddress } from '../address';
import type { AppointmentSelection, Booking } from '../bookings/types';
import { findPrestation } from '../catalogue/findPrestation';
import type { BasketContent, Universe } from '../catalogue/types';
import { isChildcareReference } from '../catalogue/universes';
import { localDateTime } from '../dates/localDateTime';
import type { GiftCard, Promotion } from '../pricing/types';
import { isWanted } from '../pros/choices';
import { PRO_CHOICE_SOURCES } from '../pros/references';
import type { ProChoice } from '../pros/types';
import type { BasketState } from './basketState';

/** A person whose first prestation is no longer in the catalogue is left out. */
export const extractBasketContentFromBooking = (
  { prestations }: Pick<Booking, 'prestations'>,
  universe: Universe,
): BasketContent =>
  prestations.flatMap((group) => {
    // The first prestation alone decides the person's category. The whole group is then kept,
    // including later prestations that the catalogue may no longer have.
    const prestation = findPrestation(group[0], universe);
    return prestation ? [{ reference: prestation.subcategory.category.reference, prestations: group }] : [];
  });

export const extractAppointmentFromBooking = (booking: Booking): AppointmentSelection => ({
  primary: booking.appointment ? localDateTime(booking.appointment) : null,
  secondary: (booking.other_disponibilities ?? []).map((date) => localDateTime(date)),
});

/**
 * `success` stays false even if the booking has a promotion. Without one, the empty code is what
 * tells the rest of the basket code that there is none.
 */
export const extractPromotionFromBooking = ({ promotion }: Pick<Booking, 'promotion'>): Promotion => ({
  success: false,
  message: '',
  code: promotion?.code ?? '',
  amount: promotion?.amount ?? 0,
  relative: promotion?.relative ?? false,
  calculation_type: promotion?.calculation_type ?? 'fixed',
});

export const extractGiftCardFromBooking = ({
  gift_code,
  gift_value,
}: Pick<Booking, 'gift_code' | 'gift_value'>): GiftCard | undefined =>
  gift_code ? { code: gift_code, value: gift_value ?? 0 } : undefined;

/**
 * Naming the fields keeps the rest out: a whole booking can be passed in, and only its address
 * comes back.
 */
export const extractAddressFromBooking = ({
  address,
  address_details,
  city,
  lat,
  lng,
  street_name,
  street_number,
  zip_code,
}: PostalAddress): PostalAddress => ({
  address,
  address_details,
  city,
  lat,
  lng,
  street_name,
  street_number,
  zip_code,
});

/**
 * `isWanted` gets the converted choice, so the filter has to follow the mapping.
 */
export const extractWantedProChoicesFromBooking = ({ pro_choices }: Pick<Booking, 'pro_choices'>) =>
  (pro_choices ?? [])
    .map(
      ({ pro, choice }): ProChoice => ({
        id: pro.id,
        source: PRO_CHOICE_SOURCES.PREVIOUS_PRO,
        pro,
        value: choice,
      }),
    )
    .filter(isWanted);

export const extractCleaningPrestationAndOptionsFromBooking = ({
  prestations_with_options,
}: Pick<Booking, 'prestations_with_options'>): Pick<
  BasketState,
  'cleaningPrestation' | 'cleaningPrestationOptions'
> => {
  // Without a cleaning, the result has no keys, so spreading it overwrites nothing. Null options
  // become undefined because the default value in `getPrestationGroups` applies to undefined but
  // not to null.
  const cleaning = prestations_with_options?.[0];
  if (!cleaning) return {};
  return {
    cleaningPrestation: cleaning.prestation ?? undefined,
    cleaningPrestationOptions: cleaning.options ?? undefined,
  };
};

export const extractChildcarePrestationFromBooking = ({
  universe,
  prestations,
}: Pick<Booking, 'universe' | 'prestations'>) =>
  isChildcareReference(universe) ? prestations[0]?.[0] : undefined;
