/*
 * Draws one booking as a pressable row with a picture of its universe, its title, the appointment
 * and the subtitle. The appointment line has one wording for orders and another for requests,
 * which have no confirmed date. A press opens the infos of the booking, with the id and type taken
 * from the preview.
 */
import type { BookingPreviewItem } from '@tolvik/common/bookings/bookingPreview';
import { isOrder } from '@tolvik/common/bookings/bookingType';
import { isCancelled } from '@tolvik/common/bookings/status';
import { FORMATS, formatDate } from '@tolvik/common/dates/formatDate';
import { capitalize } from '@tolvik/common/format/capitalize';
import { translate } from '@tolvik/common/texts/translate';
import { memo } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { toBookingParams } from '@/data/queries/bookingKeys';
import { useMainStackNavigation } from '@/navigation/hooks';
import { Press } from '@/ui/buttons/Press';
import { Label } from '@/ui/cards/Label';
import { Icon } from '@/ui/icons/Icon';
import { commonImages } from '@/ui/images/commonImages';
import { colors } from '@/ui/tokens/colors';
import { Text } from '@/ui/typography/Text';

const t = translate('components.booking_list_item');

/**
 * The texts take the width left between the 60-point picture and the arrow. The title can wrap, so
 * a long one pushes the label to the next line instead of squeezing it.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 15,
    padding: 20,
    borderBottomWidth: 1,
    borderBottomColor: colors.border,
  },
  picture: { width: 60, height: 60, borderRadius: 8 },
  texts: { flex: 1, gap: 3 },
  title: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 10 },
});

/**
 * Kept apart from the row because it returns early for a request.
 */
const AppointmentLine = ({ bookingPreview }: { bookingPreview: BookingPreviewItem }) => {
  const { appointment, pro } = bookingPreview;
  const dateFormat = formatDate(appointment, FORMATS.DATETIME.WEEKDAY_DAY_MONTH_AT_TIME_SHORT);
  // A request says in bold that the appointment isn't confirmed, and names no pro even if the
  // preview has one.
  if (!isOrder(bookingPreview))
    return <Text.SMBold>{t('.not_confirmed_appointment', { dateFormat })}</Text.SMBold>;
  // Here the date is capitalized before it goes into the sentence, whereas the text above gets it
  // as formatted. An order without a pro leaves the name empty instead of printing "undefined".
  return (
    <Text.SM>
      {t('.appointment_with', { dateFormat: capitalize(dateFormat), proFirstName: pro?.first_name ?? '' })}
    </Text.SM>
  );
};

/** A past booking, as a row of a list. */
export const BookingListItem = memo(function BookingListItem({
  bookingPreview,
}: {
  /**
   * `memo` compares this object by identity. The lists create a new `renderItem` on each render,
   * yet a row whose preview is the same object is skipped; a preview changed in place would
   * therefore not show.
   */
  bookingPreview: BookingPreviewItem;
}) {
  const navigation = useMainStackNavigation();
  const { universe, title, subtitle, stage } = bookingPreview;
  // The label doesn't depend on the booking type, so cancelled orders and cancelled requests both
  // have one. Its text comes from the stage, which is why each cancelled stage needs a
  // translation. The subtitle is cut to one line to keep the rows low.
  return (
    <Press
      role="button"
      feedbackMode="darkBackground"
      onPress={() =>
        navigation.navigate('BookingShow', { screen: 'BookingInfos', ...toBookingParams(bookingPreview) })
      }
      style={styles.row}
    >
      <Image source={commonImages.universeSquare[universe]} style={styles.picture} />
      <View style={styles.texts}>
        <View style={styles.title}>
          <Text.MDBold>{title}</Text.MDBold>
          {isCancelled(bookingPreview) ? (
            <Label size="xs" backgroundColor="error100">
              {t(`bookings.stage.${stage}`)}
            </Label>
          ) : null}
        </View>
        <AppointmentLine bookingPreview={bookingPreview} />
        <Text.SM numberOfLines={1}>{subtitle}</Text.SM>
      </View>
      <Icon name="next" size={12} />
    </Press>
  );
});
