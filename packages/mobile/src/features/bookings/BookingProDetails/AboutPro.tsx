import type { OrderProAccount } from '@tolvik/common/pros/types';
import { translate } from '@tolvik/common/texts/translate';
import { StyleSheet, View } from 'react-native';
import { colors } from '@/ui/tokens/colors';
import { Text } from '@/ui/typography/Text';
import { Title } from '@/ui/typography/Title';

const t = translate('screens.booking_pro_details.about_pro_section');

const styles = StyleSheet.create({
  section: { gap: 15 },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  chip: {
    maxWidth: '100%',
    paddingVertical: 8,
    paddingHorizontal: 12,
    borderRadius: 20,
    backgroundColor: colors.ink10,
  },
});

const listFacts = ({ distance_km: distanceKm, age, languages }: OrderProAccount) => [
  t('.location', { distanceKm }),
  ...(age ? [t('.age', { age })] : []),
  ...languages.map((entry) => t('.language', { language: Object.values(entry)[0] })),
];

export const AboutPro = ({ pro }: { pro: OrderProAccount }) => (
  <View style={styles.section}>
    <Title role="heading">{t('.title')}</Title>
    <View style={styles.chips}>
      {listFacts(pro).map((fact) => (
        <View key={fact} style={styles.chip}>
          <Text.SM>{fact}</Text.SM>
        </View>
      ))}
    </View>
  </View>
);
