/*
 * Renders a card that recommends a pro: a label and a title next to an illustration, a portrait
 * with a name and a role, and then the intro text. Only `intro` comes from the caller; the other
 * texts come from the translations and both pictures from the app's images.
 */
import { translate } from '@tolvik/common/texts/translate';
import { Image, StyleSheet, View } from 'react-native';
import { Card } from '@/ui/cards/Card';
import { Label } from '@/ui/cards/Label';
import { images } from '@/ui/images/images';
import { Text } from '@/ui/typography/Text';
import { Title } from '@/ui/typography/Title';
import { ReadMore } from '../pro/ReadMore';

const t = translate('screens.booking_pro_details.intro');

/**
 * Used for the size of the illustration and for the right margin of the titles. The image is
 * positioned absolutely and takes no space in the row, so without this margin a long title would
 * run beneath it.
 */
const MATCH_SIZE = 95;
const MANAGER_SIZE = 50;

/**
 * The illustration starts 45 above the head row and is 95 high, so it ends 50 below the top of the
 * row. That equals the row's `minHeight`, which keeps it off the portrait even if the titles are
 * short.
 */
const styles = StyleSheet.create({
  card: { padding: 20, gap: 15, marginTop: 20 },
  head: { flexDirection: 'row', minHeight: 50 },
  titles: { flexShrink: 1, gap: 5, marginRight: MATCH_SIZE },
  match: { position: 'absolute', right: 0, top: -45, width: MATCH_SIZE, height: MATCH_SIZE },
  manager: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  managerTexts: { flexShrink: 1 },
  portrait: { width: MANAGER_SIZE, height: MANAGER_SIZE, borderRadius: MANAGER_SIZE / 2 },
});

/** Our childcare manager recommends the pro. */
export const Recommendation = ({ intro }: { intro: string }) => (
  <Card style={styles.card}>
    <View style={styles.head}>
      <View style={styles.titles}>
        <Label size="xs" backgroundColor="yellow100">
          {t('.label.childcare')}
        </Label>
        {/* Enlarged, the title would break in the middle of a word. */}
        <Title role="heading" allowFontScaling={false}>
          {t('.title')}
        </Title>
      </View>
      <Image source={images.bookingProDetails.getMatched} resizeMode="contain" style={styles.match} />
    </View>
    <View style={styles.manager}>
      <Image source={images.childcareManager} style={styles.portrait} />
      <View style={styles.managerTexts}>
        <Text.MDBold>{t('.manager.childcare.first_name')}</Text.MDBold>
        <Text.SM>{t('.manager.childcare.title')}</Text.SM>
      </View>
    </View>
    <ReadMore text={intro} />
  </Card>
);
