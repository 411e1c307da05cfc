import { translate } from '@tolvik/common/texts/translate';

const t = translate('screens.membership_management.faq');

const KEYS = {
  paid: ['what_is_tolvik_club', 'when_monthly_payment', 'how_cancel_tolvik_club'],
  recurrent: ['what_is_tolvik_club', 'what_happens_on_cancel'],
};

export const getMembershipQuestions = (origin: keyof typeof KEYS) =>
  KEYS[origin].map((key) => ({ title: t(`.${key}.question`), content: t(`.${key}.answer`) }));
