import { getCurrentCountry } from '@tolvik/common/country';
import { StyleSheet, View } from 'react-native';
import { HighlightCard } from '@/ui/cards/HighlightCard';
import { colors } from '@/ui/tokens/colors';
import { getMembershipAdvantages } from './getMembershipAdvantages';

const styles = StyleSheet.create({ column: { width: '100%', gap: 10 } });

/** One card for each advantage of the membership. */
export const AdvantageCards = () => (
  <View style={styles.column}>
    {getMembershipAdvantages(getCurrentCountry()).map((advantage) => (
      <HighlightCard key={advantage.iconName} type="transparent" iconColor={colors.ink100} {...advantage} />
    ))}
  </View>
);
