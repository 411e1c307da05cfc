import { useMutation, useQuery } from '@tanstack/react-query';
import { type InAppNotification, NOTIFICATIONS_TO_SHOW } from '@tolvik/common/inAppNotification';
import { notifications } from '@/data/endpoints/notifications';
import type { QueryOptions } from './options';
import { IN_BACKGROUND } from './queryClient';
import { saveResult } from './saveResult';

/** The news about the customer's bookings on the home screen. */
export const NOTIFICATIONS_QUERY_KEY = ['notifications'];

/** Notifications that require an action stay visible until it is done, even if they were read. */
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

/** Sent in the background: no screen waits for the response. */
export const useUpdateNotification = () => {
  const { mutate } = useMutation({
    mutationFn: notifications.update,
    meta: IN_BACKGROUND,
    onSuccess: (_, { id, status }) =>
      saveResult<InAppNotification[]>(NOTIFICATIONS_QUERY_KEY, (known) =>
        known
          ?.map((notification) => (notification.id === id ? { ...notification, ...status } : notification))
          .filter(isShown),
      ),
  });
  return { updateNotification: mutate };
};
