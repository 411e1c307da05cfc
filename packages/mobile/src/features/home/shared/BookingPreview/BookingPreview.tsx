/*
 * Renders a booking as a card: a status label over a banner, the title and subtitle, the
 * appointment and, for some bookings, the pro. The wording comes from the functions in
 * `previewTexts`, so the card itself decides only which rows appear. Its single button navigates
 * to the booking.
 */
import type { BookingPreviewItem } from '@tolvik/common/bookings/bookingPreview';
import { translate } from '@tolvik/common/texts/translate';
import { memo, type ReactNode, useMemo } from 'react';
import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { toBookingParams } from '@/data/queries/bookingKeys';
import { useMainStackNavigation } from '@/navigation/hooks';
import { ActionCard } from '@/ui/cards/ActionCard';
import { CARD_RADIUS } from '@/ui/cards/Card';
import { Label } from '@/ui/cards/Label';
import { Icon, type IconName } from '@/ui/icons/Icon';
import { commonImages } from '@/ui/images/commonImages';
import { colors } from '@/ui/tokens/colors';
import { Text } from '@/ui/typography/Text';
import { Title } from '@/ui/typography/Title';
import { getAppointmentLines, getButtonText, getStatusText } from './previewTexts';

const t = translate('components.booking_preview');

/**
 * Renames `sportsCoaching` to `sports_coaching`, because the card picks its image with
 * `BANNERS[universe]`. A universe without a matching key here would leave the image without a
 * source.
 */
const { sportsCoaching: sports_coaching, ...others } = commonImages.universeBanner;
const BANNERS = { ...others, sports_coaching };

/**
 * The status label comes before the image in the tree, so it needs its `zIndex` to stay visible on
 * top of the banner.
 */
const styles = StyleSheet.create({
  status: { position: 'absolute', top: 10, left: 10, zIndex: 1 },
  banner: {
    width: '100%',
    height: 80,
    borderTopLeftRadius: CARD_RADIUS,
    borderTopRightRadius: CARD_RADIUS,
  },
  body: { paddingVertical: 15, paddingHorizontal: 20, gap: 10 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  texts: { flex: 1 },
});

/**
 * The texts take the width that the icon leaves, so long lines wrap inside the card.
 */
const IconRow = ({ icon, children }: { icon: IconName; children: ReactNode }) => (
  <View style={styles.row}>
    <Icon name={icon} size={15} />
    <View style={styles.texts}>{children}</View>
  </View>
);

/**
 * `memo` compares these props by reference, so an inline `style` object makes the card render
 * again whenever its parent does.
 */
type BookingPreviewProps = { bookingPreview: BookingPreviewItem; style?: StyleProp<ViewStyle> };

/** A card that sums up a booking, with a button that opens it. */
export const BookingPreview = memo(function BookingPreview({ bookingPreview, style }: BookingPreviewProps) {
  const navigation = useMainStackNavigation();
  const { universe, title, subtitle, type, pro } = bookingPreview;
  // Keeps the same array between renders until the booking or the navigation object changes.
  const buttons = useMemo(() => {
    // `screen` picks the nested screen, while the booking's params sit beside it and so go to
    // `BookingShow` itself.
    const open = () =>
      navigation.navigate('BookingShow', {
        screen: 'BookingInfos',
        ...toBookingParams(bookingPreview),
      });
    return [{ children: getButtonText(bookingPreview), onPress: open }];
  }, [bookingPreview, navigation]);

  // The row for the pro needs both an order and a `pro`, so a request shows none even if `pro` is
  // set.
  return (
    <ActionCard buttons={buttons} style={style}>
      <Label backgroundColor="white100" size="xs" style={styles.status}>
        {getStatusText(bookingPreview)}
      </Label>
      <Image
        source={BANNERS[universe]}
        accessible
        role="img"
        aria-label={t(`.banner_a11y.${universe}`)}
        style={styles.banner}
      />
      <View style={styles.body}>
        <View>
          <Title.SM>{title}</Title.SM>
          <Text.SM color={colors.ink50} numberOfLines={1}>
            {subtitle}
          </Text.SM>
        </View>
        <IconRow icon="clock-filled">
          {getAppointmentLines(bookingPreview).map((line) => (
            <Text.SM key={line}>{line}</Text.SM>
          ))}
        </IconRow>
        {type === 'order' && pro ? (
          <IconRow icon="person-filled">
            <Text.SM>{t('.pro', { proFirstName: pro.first_name })}</Text.SM>
          </IconRow>
        ) : null}
      </View>
    </ActionCard>
  );
});
