import { translate } from '@tolvik/common/texts/translate';
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/ui/icons/Icon';
import { colors } from '@/ui/tokens/colors';
import { Text } from '@/ui/typography/Text';
import { Title } from '@/ui/typography/Title';

const t = translate('screens.booking_pro_details.guarantees');

const GUARANTEES = ['licensed', 'declared', 'assessed', 'no_criminal_record', 'insured'] as const;

const styles = StyleSheet.create({
  section: { gap: 15 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  text: { flexShrink: 1 },
});

export const Guarantees = ({ gender }: { gender: 'man' | 'woman' }) => (
  <View style={styles.section}>
    <Title role="heading">{t(`.title.${gender}`)}</Title>
    {GUARANTEES.map((guarantee) => (
      <View key={guarantee} style={styles.line}>
        <Icon name="shield" size={20} color={colors.success100} />
        <Text style={styles.text}>{t(`.list.${guarantee}.${gender}`)}</Text>
      </View>
    ))}
  </View>
);
