import { type Country, getCurrentCountry } from '@tolvik/common/country';
import { translate } from '@tolvik/common/texts/translate';
import { StyleSheet, View } from 'react-native';
import { HighlightCard } from '@/ui/cards/HighlightCard';
import type { IconName } from '@/ui/icons/Icon';
import { colors } from '@/ui/tokens/colors';

const t = translate('modals.membership_paywall.advantages');

type MembershipAdvantage = { iconName: IconName; content: string };

/** There are no sports coaches in the United Kingdom. */
const getMembershipAdvantages = (country: Country): MembershipAdvantage[] => {
  const isBritish = country === 'GB';
  return [
    { iconName: 'smile', content: t(isBritish ? '.reduction_sessions.uk' : '.reduction_sessions.fr') },
    { iconName: 'heart-label', content: t('.cleaning_spot') },
    { iconName: 'star', content: t('.priority_access') },
    ...(isBritish ? [] : [{ iconName: 'weight' as const, content: t('.sports_coaching') }]),
    { iconName: 'masterclass', content: t('.masterclass') },
  ];
};

const styles = StyleSheet.create({ column: { width: '100%', gap: 10 } });

/** One card for each advantage of the membership. */
export const AdvantageCards = () => (
  <View style={styles.column}>
    {getMembershipAdvantages(getCurrentCountry()).map((advantage) => (
      <HighlightCard key={advantage.iconName} type="transparent" iconColor={colors.ink100} {...advantage} />
    ))}
  </View>
);
