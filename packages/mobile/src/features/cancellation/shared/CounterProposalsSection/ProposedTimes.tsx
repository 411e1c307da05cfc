/*
 * Renders the offered times as a sentence, followed by a bulleted list if there are several, and
 * the pro's comment between quotation marks. The sentence uses the first time, so the list is
 * expected to have one. With three times, it gets a count of 3 and all three follow as bullets,
 * the first included. Each time is also its React key, so the times must differ.
 */
import { formatDayAndTime, formatPrimaryAppointment } from '@tolvik/common/bookings/appointmentTexts';
import type { CounterProposal } from '@tolvik/common/bookings/types';
import { isStringEmpty } from '@tolvik/common/format/text';
import { translate } from '@tolvik/common/texts/translate';
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/ui/icons/Icon';
import { Text } from '@/ui/typography/Text';

const t = translate('components.counter_proposals');

/**
 * The words may shrink, so a long comment wraps between the icons. The opening mark stays at the
 * top and the closing one at the bottom.
 */
const styles = StyleSheet.create({
  proposition: { gap: 5 },
  comment: { flexDirection: 'row', justifyContent: 'center', gap: 10 },
  words: { flexShrink: 1 },
  // The icon is a closing quotation mark. Upside down, it becomes an opening one.
  opening: { alignSelf: 'flex-start', transform: [{ rotate: '180deg' }] },
  closing: { alignSelf: 'flex-end' },
});

/** The times that the pro proposes, with the pro's comment. */
export const ProposedTimes = ({
  appointments,
  comment,
}: Pick<CounterProposal, 'appointments' | 'comment'>) => (
  <>
    <View style={styles.proposition}>
      <Text>
        {t('.proposition', { count: appointments.length, date: formatDayAndTime(appointments[0]) })}
      </Text>
      {appointments.length > 1
        ? appointments.map((appointment) => (
            <Text.MDBold key={appointment}>• {formatPrimaryAppointment(appointment)}</Text.MDBold>
          ))
        : null}
    </View>
    {isStringEmpty(comment) ? null : (
      <View style={styles.comment}>
        <Icon name="quote" size={15} style={styles.opening} />
        <Text centered style={styles.words}>
          {comment}
        </Text>
        <Icon name="quote" size={15} style={styles.closing} />
      </View>
    )}
  </>
);
