import type { InAppNotification } from '@tolvik/common/inAppNotification';
import { get, request } from '@/core/http/client';
import { pathSegment } from '@/core/http/url';

type NotificationUpdate = { id: InAppNotification['id']; status: { read: boolean } };

export const notifications = {
  getAll: () => get<{ data?: InAppNotification[] | null } | null>('/customer/notifications'),
  update: ({ id, status }: NotificationUpdate) =>
    request('PUT', `/customer/notifications/${pathSegment(`${id}`)}`, { body: { notification: status } }),
};
