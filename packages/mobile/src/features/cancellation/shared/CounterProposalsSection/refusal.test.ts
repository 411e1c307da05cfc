/*
 * Checks the options offered on refusing a proposal, the data sent to the server for them, and the
 * message shown afterwards. The cases share one haircut request and vary its pro choices, universe
 * or stage. Expected values are full English sentences, so a change in the translations can fail
 * these tests as well as a change in the logic.
 */
import { haircutPotential } from '@tolvik/common/bookings/booking.fixture';
import type { Booking, CounterProposal } from '@tolvik/common/bookings/types';
import { setDateLocale } from '@tolvik/common/dates/setDateLocale';
import { mobile } from '@tolvik/common/texts/sets/mobile';
import { setI18nConfig } from '@tolvik/common/texts/translate';
import { getSuccessAlertText } from './RefusedCounterProposalAlert';
import { getRefuseCounterProposalOptions, type RefusalValue } from './refuseCounterProposalOptions';

// Texts and dates both depend on global settings, so both are set before each test.
beforeEach(() => {
  setI18nConfig({ translations: mobile, locale: 'en', defaultLocale: 'en' });
  setDateLocale();
});

/**
 * The fixed deadline is what appears as "Mon 6 Jul at 18:00" in the expected texts.
 */
const booking: Booking = { ...haircutPotential, no_pro_time: '2026-07-06 18:00:00' };
/**
 * Makes one entry per argument. For "only" and "except" that gives two entries, of which one is
 * exclusive. The cast is needed because the entries hold nothing but the choice.
 */
const withProChoices = (...choices: string[]) =>
  ({ ...booking, pro_choices: choices.map((choice) => ({ choice })) }) as Booking;
/**
 * The options read only the first name from the proposal, so the list of times can stay empty.
 */
const counterProposal: CounterProposal = {
  public_id: 'offer_1',
  appointments: [],
  pro: { first_name: 'Karim', gender: 'man', profile_picture: null },
};

// The first three rows cover the three groups of pro choices, which differ in their last option.
// The childcare row has two options instead of three, because "add_disponibility" is filtered out.
it.each<[string, Booking, [string, string][]]>([
  [
    'any pro',
    withProChoices('if_possible'),
    [
      ['add_disponibility', 'We will send your new availabilities to the pros.'],
      ['accept_other_pros', "We will send you your hairdresser's profile by Mon 6 Jul at 18:00."],
      ['no_more_propositions', 'I don’t have any flexibility on my selected time slots'],
    ],
  ],
  [
    'one pro only',
    withProChoices('only', 'except'),
    [
      ['add_disponibility', 'We will send the new availabilities to Karim.'],
      ['accept_other_pros', "We'll find the best hairdresser for you based on your availabilities."],
      ['cancel', 'No hard feelings ;)'],
    ],
  ],
  [
    'several pros only',
    withProChoices('only', 'only'),
    [
      ['add_disponibility', 'We will send the new availabilities to the hairdressers you have selected.'],
      ['accept_other_pros', "We'll find the best hairdresser for you based on your availabilities."],
      ['wait', "We will get back to you with your hairdresser's profile by Mon 6 Jul at 18:00."],
    ],
  ],
  [
    'a nanny, without the option to add other times',
    { ...booking, universe: 'childcare', no_pro_time: null },
    [
      ['accept_other_pros', "We will send you your nanny's profile by ."],
      ['no_more_propositions', 'I don’t have any flexibility on my selected time slots'],
    ],
  ],
])('offers options to a customer who asked for %s', (_, request, expected) => {
  const options = getRefuseCounterProposalOptions(request, counterProposal);
  // The comparison includes the order of the options, but not their titles.
  expect(options.map(({ value, content }) => [value, content])).toEqual(expected);
});

it('tells the server that the customer wants no more counter-proposals', () => {
  // The empty slot skips "accept_other_pros". The third option is "no_more_propositions" only for
  // a request without exclusive pros.
  const [availabilities, , noMorePropositions] = getRefuseCounterProposalOptions(booking, counterProposal);
  expect(availabilities?.proposal).toEqual({
    option: 'add_disponibility',
    comment: null,
    counter_proposal_auto: true,
  });
  expect(noMorePropositions?.proposal).toEqual({ option: null, comment: null, counter_proposal_auto: false });
});

// Each refusal runs against the same request, although it would not be offered all of them: the
// message depends on the value and the booking, not on the group.
it.each<[RefusalValue, string | undefined]>([
  ['add_disponibility', undefined],
  [
    'accept_other_pros',
    'We will contact other Tolvik pros for you. We will send you the profile of your hairdresser **before Mon 6 Jul at 18:00.**',
  ],
  [
    'no_more_propositions',
    'Noted, you will not receive any more offers that differ from your booking request. As soon as a hairdresser accepts, we’ll send you their profile.',
  ],
  ['cancel', 'We have cancelled this hairdressing session. See you soon!'],
  ['wait', 'Noted, we’ll get back to you soon.'],
])('describes the next step after "%s"', (refusal, text) => {
  expect(getSuccessAlertText(booking, refusal)).toBe(text);
});

it('promises nothing after the end of the search', () => {
  // Once the search is over, a promise to get back to the customer no longer holds. A cancellation
  // is still confirmed, as the next line checks.
  expect(getSuccessAlertText({ ...booking, stage: 'No Pros' }, 'wait')).toBeUndefined();
  expect(getSuccessAlertText({ ...booking, stage: 'Cancelled' }, 'cancel')).toMatch(/^We have cancelled/);
});
