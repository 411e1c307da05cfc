import type { Country } from '@tolvik/common/country';
import { translate } from '@tolvik/common/texts/translate';
import type { IconName } from '@/ui/icons/Icon';

const t = translate('modals.membership_paywall.advantages');

type MembershipAdvantage = { iconName: IconName; content: string };

/** There are no sports coaches in the United Kingdom. */
export const getMembershipAdvantages = (country: Country): MembershipAdvantage[] => {
  const isBritish = country === 'GB';
  return [
    { iconName: 'smile', content: t(isBritish ? '.reduction_sessions.uk' : '.reduction_sessions.fr') },
    { iconName: 'heart-label', content: t('.cleaning_spot') },
    { iconName: 'star', content: t('.priority_access') },
    ...(isBritish ? [] : [{ iconName: 'weight' as const, content: t('.sports_coaching') }]),
    { iconName: 'masterclass', content: t('.masterclass') },
  ];
};
