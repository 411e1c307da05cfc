import { translate } from '@tolvik/common/texts/translate';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { TextButton } from '@/ui/buttons/TextButton';
import { Card } from '@/ui/cards/Card';
import { colors } from '@/ui/tokens/colors';
import { Text } from '@/ui/typography/Text';
import { InstantTaxCreditIllustration } from './InstantTaxCreditIllustration';

const t = translate('screens.location_selection.instant_tax_credit');

const ILLUSTRATION_SIZE = 67;
const HORIZONTAL_MARGINS = 100;

const styles = StyleSheet.create({
  card: { padding: 20 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 15 },
  texts: { flex: 1, gap: 5 },
});

/** Announces the tax credit for childcare in an early step of the booking, with a button for details. */
export function InstantTaxCreditCard({ openModal }: { openModal: () => void }) {
  const { width } = useWindowDimensions();
  return (
    <Card color={colors.cream100} style={styles.card}>
      <View style={[styles.row, { maxWidth: width - HORIZONTAL_MARGINS }]}>
        <InstantTaxCreditIllustration
          width={ILLUSTRATION_SIZE}
          height={ILLUSTRATION_SIZE}
          label={t('.illustration_label')}
        />
        <View style={styles.texts}>
          <Text.MDBold>{t('.title.childcare')}</Text.MDBold>
          <Text.SM>{t('.text.childcare')}</Text.SM>
          <TextButton size="sm" onPress={openModal}>
            {t('base.learn_more')}
          </TextButton>
        </View>
      </View>
    </Card>
  );
}
