import { setCurrentCountry } from '@tolvik/common/country';
import { DEFAULT_CLEANING_BASKET_PRICES } from '@tolvik/common/pricing/defaultPrices';
import { mobile } from '@tolvik/common/texts/sets/mobile';
import { setI18nConfig } from '@tolvik/common/texts/translate';
import type { User } from '@/data/session/user';
import { getCleaningSubtitle, getCleaningTitle } from './cleaningPaywallTexts';
import { getMembershipQuestions } from './getMembershipQuestions';

setI18nConfig({ translations: mobile, locale: 'en' });
setCurrentCountry('FR');

const memberBy = (origin: 'paid' | 'recurrent') => ({ membership: { origin } }) as User;

it.each([
  ['for an hour, as long as no length is chosen', null, 600, 'Save €3/h on this session!'],
  ['for the session', 180, 900, 'Save €9.00 on this session!'],
  ['for an hour, when the session has no price yet', 180, 0, 'Save €3/h on this session!'],
])('tells the saving %s', (_, duration, reduction, title) => {
  const membership = { ...DEFAULT_CLEANING_BASKET_PRICES.membership, reduction, hourlyPriceReduction: 300 };
  const prices = { ...DEFAULT_CLEANING_BASKET_PRICES, membership };
  expect(getCleaningTitle({ isFree: false, prices, duration })).toBe(title);
});

it.each<[string, User | undefined, boolean, string | undefined, number]>([
  ['a visitor who books once', undefined, false, undefined, 4],
  ['a visitor who books every week', undefined, true, 'Subscription to Tolvik Club is free when', 3],
  ['a member through a regular cleaning', memberBy('recurrent'), false, 'Subscription to Tolvik Club', 3],
  ['a member who pays', memberBy('paid'), true, 'By booking a regular cleaning session', 2],
])('tells %s what the club costs them', (_, user, isRecurringCleaning, subtitle, questions) => {
  const shown = getCleaningSubtitle({ user, isRecurringCleaning });
  if (subtitle) expect(shown).toContain(subtitle);
  else expect(shown).toBeUndefined();
  const offer = { universeReference: 'cleaning', user, isSpotCleaning: !isRecurringCleaning };
  expect(getMembershipQuestions(offer)).toHaveLength(questions);
});
