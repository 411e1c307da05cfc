import { isCleaningReference } from '@tolvik/common/catalogue/universes';
import { translate } from '@tolvik/common/texts/translate';
import { StyleSheet } from 'react-native';
import { hasPaidMembership, hasRecurrentMembership } from '@/data/session/membership';
import type { User } from '@/data/session/user';
import { Faq } from '@/ui/cards/Faq';
import { translateQuestions } from '@/ui/cards/translateQuestions';

const t = translate('modals.membership_paywall.faq');

const PAID = [
  'what_is_tolvik_club',
  'when_active_subscription',
  'when_monthly_payment',
  'how_cancel_tolvik_club',
] as const;
const FREE = [
  'what_is_tolvik_club',
  'when_active_subscription_recurring',
  'what_if_cancelling_recurrence',
] as const;
const PAYING_MEMBER = ['what_is_tolvik_club', 'what_if_cancelling_recurrence'] as const;

type Offer = { universeReference: string; user?: User; isSpotCleaning?: boolean };

const getKeys = ({ universeReference, user, isSpotCleaning }: Offer) => {
  if (!isCleaningReference(universeReference)) return PAID;
  if (hasPaidMembership(user)) return PAYING_MEMBER;
  return isSpotCleaning && !hasRecurrentMembership(user) ? PAID : FREE;
};

export const getMembershipQuestions = (offer: Offer) => translateQuestions(t, getKeys(offer));

const styles = StyleSheet.create({ questions: { marginVertical: 30, marginHorizontal: 20 } });

export const MembershipFaq = (offer: Parameters<typeof getMembershipQuestions>[0]) => (
  <Faq title={t('.title')} questions={getMembershipQuestions(offer)} style={styles.questions} />
);
