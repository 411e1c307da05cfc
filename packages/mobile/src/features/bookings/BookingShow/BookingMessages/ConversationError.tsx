import { Failure } from '../../Failure';

export const BOOKING_MESSAGES_TEST_ID = 'booking-messages-data-loaded';

export const ConversationError = ({ error }: { error: Error }) => (
  <Failure error={error} testID={BOOKING_MESSAGES_TEST_ID} />
);
