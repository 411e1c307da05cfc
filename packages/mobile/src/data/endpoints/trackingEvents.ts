import { ISO_8601_WITH_OFFSET, localDateTime } from '@tolvik/common/dates/localDateTime';
import { request } from '@/core/http/client';

export type TrackingEvent = {
  name: 'ArrivedAtPaymentPage';
  /** The name of the route. */
  source_url: string;
  /** The universe, then the prestations in the basket. */
  content_ids: string[];
  app_data: object;
};

export const trackingEvents = {
  create: (event: TrackingEvent) =>
    request('POST', '/tracking_events', {
      body: {
        tracking_event: {
          ...event,
          occurred_at: localDateTime().format(ISO_8601_WITH_OFFSET),
          action_source: 'app',
        },
      },
    }),
};
