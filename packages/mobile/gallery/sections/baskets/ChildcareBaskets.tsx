/*
 * Turns sets of childcare choices into baskets for the gallery. Examples calls showBasket with
 * each set; it looks up the universe, fills in defaults, computes the prices and passes everything
 * to ChildcareBasket. The prices come from the same choices that the basket gets, so the two
 * agree.
 */
import { RECURRING_CHILDCARE } from '@tolvik/common/catalogue/references';
import { computeChildcarePrices } from '@tolvik/common/pricing/computeChildcarePrices';
import { ChildcareBasket } from '@/features/basket/ChildcareBasket/ChildcareBasket';
import type { ChildcareBasketProps } from '@/features/basket/ChildcareBasket/childcareBasketProps';
import { getUniverse } from './catalogue';
import { acceptCode, chooseSlots, HOME, NO_CODE, NO_SLOTS, WANTED_PROS } from './choices';
import { Examples } from './Examples';

/**
 * The allowance goes to the price computation only: showBasket takes it out before the rest
 * reaches the basket.
 */
type Choices = Partial<ChildcareBasketProps> & { allowanceAmount?: number };

/**
 * The hours are in neither weekday nor time order: Wednesday precedes Monday, and Monday evening
 * precedes Monday morning. They add up to 4.5 + 2.5 + 1 = 8 hours a week.
 */
const REGULAR: Choices = {
  prestation: RECURRING_CHILDCARE,
  schedules: [
    { weekday: 'wednesday', starts_at: '14:00', ends_at: '18:30' },
    { weekday: 'monday', starts_at: '16:30', ends_at: '19:00' },
    { weekday: 'monday', starts_at: '07:30', ends_at: '08:30' },
  ],
  childrenCount: 2,
  youngestChildAge: 'between_3_and_6',
  appointment: chooseSlots('2027-09-06T00:00:00'),
};

const EXAMPLES: Record<string, Choices> = {
  'Nothing chosen': {},
  'Regular, no hours yet': { prestation: RECURRING_CHILDCARE },
  'Regular, with an allowance': {
    ...REGULAR,
    allowanceAmount: 30000,
    address: HOME,
    proChoices: WANTED_PROS,
  },
  'Regular, without an allowance': { ...REGULAR, childrenCount: 4, youngestChildAge: 'more_than_6' },
  'An evening, no hours yet': { prestation: 'babysitting_night', childrenCount: 1 },
  'A Sunday, with a code': {
    prestation: 'babysitting_day',
    childrenCount: 2,
    duration: 180,
    appointment: chooseSlots('2027-05-23T14:00:00'),
    promotion: acceptCode(1000, 'fixed'),
    address: HOME,
  },
};

const showBasket = ({ allowanceAmount, ...choices }: Choices) => {
  const universe = getUniverse('childcare');
  const activities = universe.childcare_activities?.slice(0, 2) ?? [];
  const { prestation, appointment = NO_SLOTS, promotion = NO_CODE, schedules = [] } = choices;
  // Without a prestation the content is an empty list, so prices exist even when nothing is
  // chosen.
  const prices = computeChildcarePrices({
    universe,
    zone: 1,
    basketContent: prestation ? [{ reference: 'babysitting', prestations: [prestation] }] : [],
    primaryAppointment: appointment.primary,
    duration: choices.duration,
    youngestChildAge: choices.youngestChildAge,
    promotion,
    schedules,
    allowanceAmount,
  });
  // Props before the spread are defaults that an example may replace; those after it always win.
  return (
    <ChildcareBasket
      mode="creation"
      proChoices={[]}
      activities={activities}
      {...choices}
      appointment={appointment}
      promotion={promotion}
      schedules={schedules}
      prices={prices}
    />
  );
};

export const ChildcareBaskets = () => <Examples examples={EXAMPLES} show={showBasket} />;
