import { useMutation } from '@tanstack/react-query';
import { type TrackingEvent, trackingEvents } from '@/data/endpoints/trackingEvents';
import { IN_BACKGROUND } from './queryClient';

/** Our server also tracks some steps. Sent in the background: no screen waits for the response. */
export const useCreateMobileTrackingEventMutation = () => {
  const { mutate } = useMutation({ mutationFn: trackingEvents.create, meta: IN_BACKGROUND });
  return { createTrackingEvent: (event: TrackingEvent) => mutate(event) };
};
