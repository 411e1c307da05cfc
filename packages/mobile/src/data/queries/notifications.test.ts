/*
 * Checks which notifications `isShown` keeps, by changing a few fields of one base notification
 * that is shown as it stands.
 */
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

// Each row has a title, the expected result and the changed fields. The expired one also has an
// open action, to prove that expiry wins.
it.each<[string, boolean, object]>([
  ['news', true, {}],
  ['news that was read', false, { read: true }],
  ['a required action that was read', true, { action_required: true, read: true }],
  ['a required action that is done', false, { action_required: true, action_fulfilled: true }],
  ['an expired notification', false, { expired: true, action_required: true }],
  ['an unknown category', false, { category: 'party' }],
])('shows %s: %s', (_, shown, changes) => {
  expect(isShown({ ...NOTIFICATION, ...changes })).toBe(shown);
});
