import { formatDayAndTime, formatPrimaryAppointment } from '@tolvik/common/bookings/appointmentTexts';
import type { Booking, CounterProposal } from '@tolvik/common/bookings/types';
import { isStringEmpty } from '@tolvik/common/format/text';
import { translate } from '@tolvik/common/texts/translate';
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/ui/icons/Icon';
import { Text } from '@/ui/typography/Text';
import { AddedSurcharge } from './AddedSurcharge';

const t = translate('components.counter_proposals');

const styles = StyleSheet.create({
  proposition: { gap: 5 },
  comment: { flexDirection: 'row', justifyContent: 'center', gap: 10 },
  words: { flexShrink: 1 },
  // The icon is a closing quotation mark. Upside down, it becomes an opening one.
  opening: { alignSelf: 'flex-start', transform: [{ rotate: '180deg' }] },
  closing: { alignSelf: 'flex-end' },
});

type ProposedTimesProps = Pick<CounterProposal, 'appointments' | 'comment'> & { booking: Booking };

/** The times that the pro proposes, with the pro's comment. */
export const ProposedTimes = ({ booking, appointments, comment }: ProposedTimesProps) => (
  <>
    <View style={styles.proposition}>
      <Text>
        {t('.proposition', { count: appointments.length, date: formatDayAndTime(appointments[0]) })}
      </Text>
      {appointments.map((appointment) => (
        <Fragment key={appointment}>
          {appointments.length > 1 ? (
            <Text.MDBold>• {formatPrimaryAppointment(appointment)}</Text.MDBold>
          ) : null}
          <AddedSurcharge booking={booking} time={appointment} />
        </Fragment>
      ))}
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
