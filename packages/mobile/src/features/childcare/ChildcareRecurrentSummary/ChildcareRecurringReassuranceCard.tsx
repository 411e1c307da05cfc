import { translate } from '@tolvik/common/texts/translate';
import { StyleSheet } from 'react-native';
import { Button } from '@/ui/buttons/Button';
import { Card } from '@/ui/cards/Card';
import { colors } from '@/ui/tokens/colors';
import { Text } from '@/ui/typography/Text';
import { Title } from '@/ui/typography/Title';

const t = translate('screens.summary.childcare');

const styles = StyleSheet.create({
  card: { marginHorizontal: 20, marginBottom: 20, padding: 20, alignItems: 'center' },
  button: { marginTop: 20 },
});

export const ChildcareRecurringReassuranceCard = ({
  onBookingButtonClick,
}: {
  onBookingButtonClick: () => void;
}) => (
  <Card color={colors.cream100} style={styles.card}>
    <Title.XL color={colors.primary100}>{t('.success_percentage')}</Title.XL>
    <Text centered>{t('.reassurance_text')}</Text>
    <Button onPress={onBookingButtonClick} style={styles.button}>
      {t('.book')}
    </Button>
  </Card>
);
