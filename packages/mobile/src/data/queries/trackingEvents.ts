import { useMutation } from '@tanstack/react-query';
import { localDateTime, WITH_OFFSET } from '@tolvik/common/dates/localDateTime';
import { request } from '@/data/http/client';

type TrackingEvent = {
  name: 'ArrivedAtPaymentPage';
  /** The name of the route. */
  source_url: string;
  /** The universe, then the prestations in the basket. */
  content_ids: string[];
  app_data: object;
};

const send = (event: TrackingEvent) =>
  request('POST', '/tracking_events', {
    body: {
      tracking_event: {
        ...event,
        occurred_at: localDateTime().format(WITH_OFFSET),
        action_source: 'app',
      },
    },
  });

/** The marketplace counts some steps itself. Nobody waits for its answer. */
export const useCreateMobileTrackingEventMutation = () => {
  const { mutate } = useMutation({ mutationFn: send });
  return { createTrackingEvent: (event: TrackingEvent) => mutate(event) };
};
