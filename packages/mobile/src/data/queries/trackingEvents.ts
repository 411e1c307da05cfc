import { useMutation } from '@tanstack/react-query';
import { type TrackingEvent, trackingEvents } from '@/data/endpoints/trackingEvents';
import { IN_BACKGROUND } from './queryClient';

/** The marketplace counts some steps itself. Nobody waits for its answer. */
export const useCreateMobileTrackingEventMutation = () => {
  const { mutate } = useMutation({ mutationFn: trackingEvents.create, meta: IN_BACKGROUND });
  return { createTrackingEvent: (event: TrackingEvent) => mutate(event) };
};
