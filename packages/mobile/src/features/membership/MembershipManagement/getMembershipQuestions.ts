import { translate } from '@tolvik/common/texts/translate';
import type { Membership } from '@tolvik/common/user';
import { translateQuestions } from '@/ui/cards/translateQuestions';

const t = translate('screens.membership_management.faq');

const PAID = ['what_is_tolvik_club', 'when_monthly_payment', 'how_cancel_tolvik_club'] as const;
const FREE = ['what_is_tolvik_club', 'what_happens_on_cancel'] as const;

export const getMembershipQuestions = (origin: Membership['origin']) =>
  translateQuestions(t, origin === 'paid' ? PAID : FREE);
