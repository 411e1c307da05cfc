/*
 * Builds the advice for an order from three paragraphs, with a button to write to the pro and, for
 * cleaning in France, one for the guide. The universe chooses the wording of the first paragraph,
 * and also that of the second unless it is cleaning, which has its own component. The names of the
 * pro are computed once and passed to each text that can mention them.
 */
import { getProName, getProPronoun } from '@tolvik/common/bookings/bookedPro';
import type { OrderRecord } from '@tolvik/common/bookings/types';
import { isCleaningReference } from '@tolvik/common/catalogue/universes';
import { formatPrice } from '@tolvik/common/format/prices';
import { translate, translateUnchecked } from '@tolvik/common/texts/translate';
import { toBookingParams } from '@/data/queries/bookingKeys';
import { openWebPage } from '@/integrations/browser/openAddress';
import { useMainStackNavigation } from '@/navigation/hooks';
import { canGoBackTo } from '@/navigation/mainStack';
import { Button } from '@/ui/buttons/Button';
import { CleaningOrderPreparationParagraph } from './CleaningOrderPreparationParagraph';
import { Paragraph, StatusDetailsLayout } from './StatusDetailsLayout';

const t = translate('screens.booking_status_details');

/** In cents, for each participant of a sports coaching after the first two. */
const SURCHARGE_PER_PERSON = 500;

/**
 * Both links are optional. Without the guide link its button is left out, while the charter link
 * is passed on as it is.
 */
type OrderProps = { booking: OrderRecord; cleaningGuideLink?: string; cleaningCharterLink?: string };

/** Advice for the session. */
export function Order({ booking, cleaningGuideLink, cleaningCharterLink }: OrderProps) {
  const navigation = useMainStackNavigation();
  const { universe } = booking;
  const isCleaning = isCleaningReference(universe);
  // Stricter than `isCleaning`: a cleaning order in GB gets the preparation list, but neither the
  // extra phrase nor the guide button.
  const isCleaningInFrance = isCleaning && booking.country_code === 'FR';
  // Spread into the values of the universe texts and given whole to the button, so the keys must
  // match the placeholders of the translations.
  const names = { proName: getProName(booking), pronoun: getProPronoun(booking) };

  // Opens the messages of this booking. With `pop` set to true, React Navigation returns to a
  // `BookingShow` that is already in the stack instead of pushing another one, so going back
  // doesn't lead through the same booking twice.
  const contactPro = () =>
    navigation.navigate(
      'BookingShow',
      { screen: 'BookingMessages', ...toBookingParams(booking) },
      { pop: canGoBackTo('BookingShow') },
    );
  // The extra phrase is an empty string outside France, so the placeholder always gets a value.
  // The surcharge is 500 cents, that is 5 whole units of the currency, which is why a precision of
  // 0 loses nothing; an amount such as 550 would need decimals.
  return (
    <StatusDetailsLayout title={t('.title.order')} alert={t('.content.order.alert')}>
      <Paragraph
        title={t('.content.order.paragraph_1.title')}
        text={translateUnchecked('screens.booking_status_details.content.order.paragraph_1.text', universe, {
          ...names,
          additionalPhrase: isCleaningInFrance ? t('.content.order.paragraph_1.cleaning_extra') : '',
        })}
      />
      <Button variant="secondary" onPress={contactPro}>
        {t('.content.order.paragraph_1.contact_pro_button', names)}
      </Button>
      {isCleaningInFrance && cleaningGuideLink ? (
        <Button variant="secondary" onPress={() => openWebPage(cleaningGuideLink)}>
          {t('.content.order.paragraph_1.download_document_button')}
        </Button>
      ) : null}
      {isCleaning ? (
        <CleaningOrderPreparationParagraph order={booking} cleaningCharterLink={cleaningCharterLink} />
      ) : (
        <Paragraph
          title={t('.content.order.paragraph_2.title')}
          text={translateUnchecked(
            'screens.booking_status_details.content.order.paragraph_2.text',
            universe,
            {
              ...names,
              surchargePerPerson: formatPrice(SURCHARGE_PER_PERSON, { precision: 0 }),
            },
          )}
        />
      )}
      <Paragraph title={t('.content.order.paragraph_3.title')} text={t('.content.order.paragraph_3.text')} />
    </StatusDetailsLayout>
  );
}
