import type { CleaningPrestation, PrestationOption } from '@tolvik/common/catalogue/types';
import { formatPricePerHour } from '@tolvik/common/format/prices';
import { translate } from '@tolvik/common/texts/translate';
import { StyleSheet } from 'react-native';
import { ListItem } from '@/ui/cards/ListItem';
import { colors } from '@/ui/tokens/colors';
import { Text } from '@/ui/typography/Text';
import { AmountLine } from '../lines/AmountLine';
import { AMOUNT_STYLE, CategoryLine, List, PriceLine } from '../lines/containers';

const t = translate('basket.cleaning.services');

export type CategoryProps = {
  cleaningPrestation: CleaningPrestation;
  cleaningPrestationOptions?: PrestationOption[];
  formattedDurationInHours?: string;
  hasPets?: boolean | null;
  frequencyText?: string;
};

const styles = StyleSheet.create({
  prestation: { alignItems: 'flex-start' },
  lines: { flexShrink: 1 },
  text: { flexShrink: 1 },
});

const Bullet = ({ children }: { children: string }) => (
  <ListItem style={styles.lines}>
    <Text style={styles.text}>{children}</Text>
  </ListItem>
);

/** The chosen cleaning at its standard price. The member discount has a line of its own further down. */
export function Category({
  cleaningPrestation: { title, pricing },
  cleaningPrestationOptions = [],
  formattedDurationInHours: duration,
  hasPets,
  frequencyText,
}: CategoryProps) {
  return (
    <CategoryLine>
      <PriceLine style={styles.prestation}>
        <List style={styles.lines}>
          <Bullet>{title}</Bullet>
          {frequencyText ? <Bullet>{frequencyText}</Bullet> : null}
          {duration ? <Bullet>{t('.duration', { duration })}</Bullet> : null}
        </List>
        <Text.SM color={colors.ink50} style={AMOUNT_STYLE}>
          {formatPricePerHour(pricing.user_price)}
        </Text.SM>
      </PriceLine>
      <List>
        {cleaningPrestationOptions.map((option) => (
          <AmountLine
            key={option.reference}
            label={<Bullet>{option.title}</Bullet>}
            amount={option.pricing.user_price > 0 ? formatPricePerHour(option.pricing.user_price) : ''}
          />
        ))}
        {hasPets ? <Bullet>{t('.pets')}</Bullet> : null}
      </List>
    </CategoryLine>
  );
}
