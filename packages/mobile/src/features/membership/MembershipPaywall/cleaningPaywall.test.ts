import { setCurrentCountry } from '@tolvik/common/country';
import { DEFAULT_CLEANING_BASKET_PRICES } from '@tolvik/common/pricing/defaultPrices';
import { mobile } from '@tolvik/common/texts/sets/mobile';
import { setI18nConfig } from '@tolvik/common/texts/translate';
import type { User } from '@/data/session/user';
import { getCleaningSubtitle, getCleaningTitle } from './cleaningPaywallTexts';
import { getMembershipQuestions } from './MembershipFaq';

setI18nConfig({ translations: mobile, locale: 'en' });
setCurrentCountry('FR');

const createMember = (origin: 'paid' | 'recurrent') => ({ membership: { origin } }) as User;

it.each([
  ['per hour before a duration is chosen', null, 600, 'Save €3/h on this session!'],
  ['for the whole session', 180, 900, 'Save €9.00 on this session!'],
  ['per hour while the session has no price', 180, 0, 'Save €3/h on this session!'],
])('shows the saving %s', (_, duration, reduction, title) => {
  const membership = { ...DEFAULT_CLEANING_BASKET_PRICES.membership, reduction, hourlyPriceReduction: 300 };
  const prices = { ...DEFAULT_CLEANING_BASKET_PRICES, membership };
  expect(getCleaningTitle({ isFree: false, prices, duration })).toBe(title);
});

it.each<[string, User | undefined, boolean, string | undefined, number]>([
  ['a visitor who books once', undefined, false, undefined, 4],
  ['a visitor who books every week', undefined, true, 'Subscription to Tolvik Club is free when', 3],
  ['a member through a regular cleaning', createMember('recurrent'), false, 'Subscription to Tolvik Club', 3],
  ['a member who pays', createMember('paid'), true, 'By booking a regular cleaning session', 2],
])('explains the price of the club to %s', (_, user, isRecurringCleaning, subtitle, questions) => {
  const shown = getCleaningSubtitle({ user, isRecurringCleaning });
  if (subtitle) expect(shown).toContain(subtitle);
  else expect(shown).toBeUndefined();
  const offer = { universeReference: 'cleaning', user, isSpotCleaning: !isRecurringCleaning };
  expect(getMembershipQuestions(offer)).toHaveLength(questions);
});
