import { FORMATS, formatDate } from '@tolvik/common/dates/formatDate';
import { translate } from '@tolvik/common/texts/translate';
import { StyleSheet, View } from 'react-native';
import { isUnread, type LatestOrderMessage } from '@/data/queries/messages';
import { Press } from '@/ui/buttons/Press';
import { ProCloudImage } from '@/ui/images/ProCloudImage';
import { useColumnStyle } from '@/ui/layout/useColumnStyle';
import { colors } from '@/ui/tokens/colors';
import { Text } from '@/ui/typography/Text';

const t = translate('screens.messages');

const PICTURE_SIZE = 80;
const DOT_SIZE = 10;
const TEXTS_MIN_WIDTH = 90;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 15,
    paddingVertical: 15,
    borderBottomWidth: 1,
    borderColor: colors.border,
  },
  first: { borderTopWidth: 1 },
  picture: {
    width: PICTURE_SIZE,
    height: PICTURE_SIZE,
    borderRadius: PICTURE_SIZE / 2,
    backgroundColor: colors.ink20,
  },
  content: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 15 },
  texts: { gap: 5 },
  end: { marginLeft: 'auto', alignItems: 'flex-end', alignSelf: 'flex-start', gap: 8 },
  dot: { width: DOT_SIZE, height: DOT_SIZE, borderRadius: DOT_SIZE / 2, backgroundColor: colors.primary100 },
});

type MessageProps = {
  message: LatestOrderMessage;
  isFirst: boolean;
  onPress: (message: LatestOrderMessage) => void;
};

export const Message = ({ message, isFirst, onPress }: MessageProps) => {
  const { body, emitted_at, order } = message;
  const pro = order?.pro;
  const isNew = isUnread(message);
  const BodyText = isNew ? Text.MDBold : Text;
  return (
    <Press
      role="button"
      feedbackMode="reduceOpacity"
      onPress={() => onPress(message)}
      style={[styles.row, isFirst && styles.first]}
    >
      <ProCloudImage
        pro={pro}
        cloudImageWidth={PICTURE_SIZE}
        cloudImageHeight={PICTURE_SIZE}
        style={styles.picture}
      />
      <View style={styles.content}>
        <View style={[styles.texts, useColumnStyle(TEXTS_MIN_WIDTH)]}>
          <Text.MDBold>{pro?.first_name}</Text.MDBold>
          <BodyText numberOfLines={1}>{body?.text}</BodyText>
        </View>
        <View style={styles.end}>
          <Text.SM color={isNew ? colors.primary100 : colors.ink50}>
            {formatDate(emitted_at, FORMATS.DATE.DAY_MONTH_SHORT)}
          </Text.SM>
          {isNew ? <View role="img" aria-label={t('.unread_message_a11y')} style={styles.dot} /> : null}
        </View>
      </View>
    </Press>
  );
};
