import { useMutation, useQuery, useQueryClient } from '@tanstack/react-query';
import { type InAppNotification, NOTIFICATIONS_TO_SHOW } from '@tolvik/common/inAppNotification';
import { notifications } from '@/data/endpoints/notifications';
import type { QueryOptions } from './options';
import { IN_BACKGROUND } from './queryClient';

/** What the home screen tells the customer about their bookings. */
export const NOTIFICATIONS_QUERY_KEY = ['notifications'];

/** What asks for an action stays until that is done, read or not. */
export const isShown = (notification: InAppNotification) => {
  const { expired, category, action_required, action_fulfilled, read } = notification;
  if (expired || !NOTIFICATIONS_TO_SHOW.includes(category)) return false;
  return action_required ? !action_fulfilled : !read;
};

export const useGetUnreadNotifications = (options?: QueryOptions) =>
  useQuery({
    queryKey: NOTIFICATIONS_QUERY_KEY,
    queryFn: async () => ((await notifications.getAll())?.data ?? []).filter(isShown),
    ...options,
  });

/** Nobody waits for the answer. */
export const useUpdateNotification = () => {
  const queryClient = useQueryClient();
  const { mutate } = useMutation({
    mutationFn: notifications.update,
    meta: IN_BACKGROUND,
    onSuccess: (_, { id, status }) => {
      // The others stay where they are until the new list is there.
      queryClient.setQueryData<InAppNotification[]>(NOTIFICATIONS_QUERY_KEY, (known) =>
        known
          ?.map((notification) => (notification.id === id ? { ...notification, ...status } : notification))
          .filter(isShown),
      );
      queryClient.invalidateQueries({ queryKey: NOTIFICATIONS_QUERY_KEY });
    },
  });
  return { updateNotification: mutate };
};
