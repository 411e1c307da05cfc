import type { InAppNotification } from '@tolvik/common/inAppNotification';
import { isShown } from './notifications';

const NOTIFICATION: InAppNotification = {
  id: 1,
  category: 'counter_proposal',
  content_interpolations: {},
  object: { public_id: 'potential_1', type: 'potential' },
  expired: false,
  action_required: false,
  action_fulfilled: false,
  read: false,
};

it.each<[string, boolean, object]>([
  ['news', true, {}],
  ['news that was read', false, { read: true }],
  ['a question that was read', true, { action_required: true, read: true }],
  ['a question that was answered', false, { action_required: true, action_fulfilled: true }],
  ['what is over', false, { expired: true, action_required: true }],
  ['a category of a later marketplace', false, { category: 'party' }],
])('shows %s: %s', (_, shown, particulars) => {
  expect(isShown({ ...NOTIFICATION, ...particulars })).toBe(shown);
});
