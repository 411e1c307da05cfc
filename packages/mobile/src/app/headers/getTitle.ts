import type { TextKey } from '@tolvik/common/texts/TextKey';
import { translate } from '@tolvik/common/texts/translate';

const t = translate('navigation');

const TITLES = new Map<string, TextKey<'navigation'>>([
  ['AdministrativeDocuments', '.administrative_documents'],
  ['Diagnostic', '.diagnostic'],
  ['PaymentMethods', '.payment_methods'],
  ['Sponsorship', '.sponsorship'],
  ['Messages', '.messages'],
  ['Bookings', '.bookings'],
  ['MyAccount', '.my_account'],
]);

export const getTitle = ({ screenName }: { screenName: string }) => {
  const key = TITLES.get(screenName);
  return key && t(key);
};
