import { translate } from '@tolvik/common/texts/translate';
import { StyleSheet } from 'react-native';
import { useIsPreviewBelow } from '@/ui/cards/AccordionHeader';
import { Text } from '@/ui/typography/Text';

const t = translate('basket.cleaning.services');

/** Leaves room for the chevron, so that the text lines up with the price above. */
const CHEVRON_SPACE = 27;

const styles = StyleSheet.create({ text: { textAlign: 'right', marginRight: CHEVRON_SPACE } });

export const BeforeTaxSubtitle = ({ price }: { price: string }) => (
  <Text style={useIsPreviewBelow() ? undefined : styles.text}>
    {`${t('base.or').trim()} ${price}`}
    <Text.SM>{`\u00a0${t('.accordion_subtitle')}`}</Text.SM>
  </Text>
);
