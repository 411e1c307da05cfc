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

it.each<[string, object, boolean]>([
  ['news', {}, true],
  ['news that was read', { read: true }, false],
  ['a question that was read', { action_required: true, read: true }, true],
  ['a question that was answered', { action_required: true, action_fulfilled: true }, false],
  ['what is over', { expired: true, action_required: true }, false],
  ['a category of a later marketplace', { category: 'party' }, false],
])('%s', (_, particulars, shown) => {
  expect(isShown({ ...NOTIFICATION, ...particulars })).toBe(shown);
});
