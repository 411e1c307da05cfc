/*
 * Lays out the screen for a request as three paragraphs and an alert. Only the first one depends
 * on the booking: `getFirstParagraph` returns exactly the `title` and `text` props, so its result
 * is spread into `Paragraph`. The other texts are the same for each request.
 */
import type { Booking } from '@tolvik/common/bookings/types';
import { translate } from '@tolvik/common/texts/translate';
import { getFirstParagraph } from './getFirstParagraph';
import { Paragraph } from './Paragraph';
import { StatusDetailsLayout } from './StatusDetailsLayout';

const t = translate('screens.booking_status_details');

/** The next steps after a request. */
export const Potential = ({ booking }: { booking: Booking }) => (
  <StatusDetailsLayout title={t('.title.potential')} alert={t('.content.potential.alert')}>
    <Paragraph {...getFirstParagraph(booking)} />
    <Paragraph
      title={t('.content.potential.paragraph_2.title')}
      text={t('.content.potential.paragraph_2.text')}
    />
    <Paragraph
      title={t('.content.potential.paragraph_3.title')}
      text={t('.content.potential.paragraph_3.text')}
    />
  </StatusDetailsLayout>
);
