/*
 * Renders the preparation advice of a cleaning order: an introduction with a link to the charter,
 * then a list of points. The order itself decides only whether the point about products is listed.
 * The texts come from keys built with the names in `POINTS`, so both must change together.
 */
import type { OrderRecord } from '@tolvik/common/bookings/types';
import { CLEANING_PRODUCTS } from '@tolvik/common/catalogue/references';
import { translate } from '@tolvik/common/texts/translate';
import { StyleSheet, View } from 'react-native';
import { openWebPage } from '@/integrations/browser/openAddress';
import { InlineButton } from '@/ui/buttons/InlineButton';
import { ListItem } from '@/ui/cards/ListItem';
import { Text } from '@/ui/typography/Text';

const t = translate('screens.booking_status_details.content.order.paragraph_2');

/**
 * The order here is the order on the screen. `as const` keeps the literal names, which also serve
 * as React keys and as the last part of the text keys.
 */
const POINTS = ['expectations', 'preparation', 'material', 'products'] as const;

const styles = StyleSheet.create({ paragraph: { gap: 5 } });

/**
 * Gives `undefined` instead of `false` if the order has no prestations; the negation below treats
 * both as "not booked".
 */
const hasOptionInBooking = ({ prestations_with_options }: OrderRecord, reference: string) =>
  prestations_with_options?.some(({ options }) => options?.some((option) => option.reference === reference));

type CleaningOrderPreparationParagraphProps = { order: OrderRecord; cleaningCharterLink?: string };

/** What the customer should prepare before the cleaner comes. */
export function CleaningOrderPreparationParagraph({
  order,
  cleaningCharterLink,
}: CleaningOrderPreparationParagraphProps) {
  // With the `CLEANING_PRODUCTS` option in any prestation, three points remain; without it, all
  // four are listed.
  const points = POINTS.filter(
    (point) => point !== 'products' || !hasOptionInBooking(order, CLEANING_PRODUCTS),
  );
  return (
    <View style={styles.paragraph}>
      <Text.MDBold role="heading">{t('.title')}</Text.MDBold>
      <Text>
        {t('.text.cleaning.description.cleaning')}{' '}
        <InlineButton onPress={() => openWebPage(cleaningCharterLink)}>
          {t('.text.cleaning.description.link')}
        </InlineButton>{' '}
        {t('.text.cleaning.description.key_points')}
      </Text>
      {points.map((point) => (
        <ListItem key={point}>
          <Text>{t(`.text.cleaning.bullet_points.cleaning.${point}`)}</Text>
        </ListItem>
      ))}
    </View>
  );
}
