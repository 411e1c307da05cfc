import { translate } from '@tolvik/common/texts/translate';
import { translateQuestions } from '@/ui/cards/translateQuestions';

const t = translate('screens.membership_management.faq');

const KEYS = {
  paid: ['what_is_tolvik_club', 'when_monthly_payment', 'how_cancel_tolvik_club'],
  recurrent: ['what_is_tolvik_club', 'what_happens_on_cancel'],
};

export const getMembershipQuestions = (origin: keyof typeof KEYS) => translateQuestions(t, KEYS[origin]);
