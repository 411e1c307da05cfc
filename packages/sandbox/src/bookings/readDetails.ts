import type { PotentialRequest } from '@tolvik/common/basket/potentialRequest';
import { ADDRESS_FIELDS } from '../address.ts';
import { requireAccount } from '../handlers/requireAccount.ts';
import { type Call, invalid } from '../http/response.ts';
import { text } from '../http/text.ts';
import { pick } from '../pick.ts';
import { findAllowance } from '../records/catalogue/childcare.ts';
import { servedZone } from '../records/zones.ts';
import { findPromotion } from './findPromotion.ts';
import { isPaidByTheHour, priceAfterTaxCredit } from './paidByTheHour.ts';
import type { BookingDetails } from './records.ts';
import { minutesOf } from './services.ts';
import { isRecurringCleaning } from './stages.ts';

/** Fields of the request that are saved unchanged. */
const KEPT_FIELDS = [
  'salutation',
  'first_name',
  'last_name',
  'phone',
  ...ADDRESS_FIELDS,
  'comments',
  'pro_gender',
  'booking_for_self',
  'free_parking',
  'weekly_recurrence',
  'duration',
  'total_price',
  'instant_tax_credit_interested',
  'children_count',
  'youngest_child_age',
  'activities',
  'schedules',
  'include_holidays',
] as const;

/** Groups prestations by person: "0.woman_cut,0.woman_shampoo,1.man_cut" starts each one with the person's number. */
const readGroups = (groups: string) => {
  const people: string[][] = [];
  for (const entry of groups.split(',').filter(Boolean)) {
    const [person, reference = ''] = entry.split('.');
    const index = Number(person);
    people[index] = [...(people[index] ?? []), reference];
  }
  return people.filter(Boolean);
};

/**
 * A request contains either a promotion code or a gift card, with its value. A booking that has both keeps its gift
 * card when it is changed.
 */
const readCodes = (call: Call, { promo_code, gift_code, promo_value }: Partial<PotentialRequest>) => ({
  promotion: findPromotion(call, promo_code)?.reduction,
  ...(gift_code && { gift_code, gift_value: promo_value }),
});

/** Reads a booking request. If it changes a booking, `before` provides the fields that the request leaves out. */
export const readDetails = (
  call: Call,
  request: Partial<PotentialRequest>,
  before?: BookingDetails,
): BookingDetails => {
  const { user } = requireAccount(call);
  const universe = request.universe ?? before?.universe;
  if (!universe) throw invalid(text('Choisissez un service', 'Choose a service'));
  const country = request.country_code ?? before?.country_code ?? user.country_code;
  const details: BookingDetails = {
    total_price: 0,
    ...before,
    ...pick(request, KEPT_FIELDS),
    ...('promo_code' in request && readCodes(call, request)),
    universe,
    prestations: request.prestation_groups
      ? readGroups(request.prestation_groups)
      : (before?.prestations ?? []),
    country_code: country,
    email: user.email,
    caf_allowance: findAllowance(request) ?? before?.caf_allowance,
    zone: servedZone(country, request.zip_code ?? before?.zip_code ?? '')?.number ?? 1,
    appointment: request.appointment || null,
    other_disponibilities: request.other_disponibilities?.split(',').filter(Boolean) ?? [],
    // A change keeps the price list of the booking, even if the customer has joined the club since.
    has_membership:
      before?.has_membership ??
      Boolean(
        user.membership ||
          request.membership_requested ||
          // A regular cleaning includes the membership.
          isRecurringCleaning({ universe, weekly_recurrence: request.weekly_recurrence }),
      ),
  };
  return {
    ...details,
    duration: isPaidByTheHour(details) ? details.duration : minutesOf(details),
    total_price_after_itc: priceAfterTaxCredit(details),
  };
};
