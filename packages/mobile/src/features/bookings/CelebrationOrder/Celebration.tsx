/*
 * Celebrates a confirmed booking with a sentence that names the service, the date and the pro, and
 * a subtitle for the universe. The main button opens the booking through `useLeaveCelebration`,
 * and a separate close control is always present. The content can scroll, while the background,
 * the close control and the confetti stay in place.
 */
import { formatDayAndTime } from '@tolvik/common/bookings/appointmentTexts';
import { getProName } from '@tolvik/common/bookings/bookedPro';
import type { Booking } from '@tolvik/common/bookings/types';
import { capitalize } from '@tolvik/common/format/capitalize';
import { translate } from '@tolvik/common/texts/translate';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Button } from '@/ui/buttons/Button';
import { images } from '@/ui/images/images';
import { PictureBackground } from '@/ui/images/PictureBackground';
import { Text } from '@/ui/typography/Text';
import { Title } from '@/ui/typography/Title';
import { CloseCelebration } from './CloseCelebration';
import { Confettis } from './Confettis';
import { useLeaveCelebration } from './useLeaveCelebration';

const t = translate('screens.celebration_order');

export const CELEBRATION_LOADED_TEST_ID = 'celebration-order-data-loaded';

const MARGIN = 20;

/**
 * Both `flexGrow` values work together: the scrolled content is at least as high as the screen,
 * and the texts take the free space, which centers them and pushes the button to the bottom.
 * Longer content simply scrolls.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, paddingHorizontal: MARGIN },
  scrolled: { flexGrow: 1 },
  texts: { flexGrow: 1, justifyContent: 'center', gap: 20 },
  button: { alignItems: 'center' },
});

/** Names the pro and the date of a confirmed booking, under falling confetti. */
export function Celebration({ booking }: { booking: Booking }) {
  const { openBooking } = useLeaveCelebration();
  // Height taken by the system at the bottom of the screen, 0 on phones without such an area.
  const { bottom } = useSafeAreaInsets();
  const { universe, appointment } = booking;
  // The sentence is capitalized after its values are filled in, because a value may come first.
  // The space under the button is the inset plus two margins: with an inset of 34, that is 34 + 40
  // = 74. The close control and the confetti come after the scroll view, so they are drawn above
  // it where they overlap.
  return (
    <PictureBackground source={images.gradientHome} style={styles.screen} testID={CELEBRATION_LOADED_TEST_ID}>
      <ScrollView contentContainerStyle={styles.scrolled}>
        <View style={styles.texts}>
          <Title.LG role="heading" centered>
            {capitalize(
              t('.appointment_with', {
                universe: t(`universes.${universe}.title`),
                date: formatDayAndTime(appointment),
                proFirstName: getProName(booking),
              }),
            )}
          </Title.LG>
          <Text.LG centered>{t(`.subtitle.${universe}`)}</Text.LG>
        </View>
        <View style={[styles.button, { paddingBottom: bottom + 2 * MARGIN }]}>
          <Button size="lg" onPress={() => openBooking(booking)}>
            {t('.button')}
          </Button>
        </View>
      </ScrollView>
      <CloseCelebration />
      <Confettis />
    </PictureBackground>
  );
}
