import { translate } from '@tolvik/common/texts/translate';
import { hasPaidMembership } from '@/data/session/membership';
import { useAppSelector } from '@/data/store/store';
import { Alert } from '@/ui/alerts/Alert';

const t = translate('modals.booking_cancel.tolvik_club.alert');

/** Warns that the club benefits of a regular cleaning end with it. Customers who pay for the club keep them. */
export function ClubAlert() {
  const isPaid = useAppSelector(({ users }) => hasPaidMembership(users.current));
  return isPaid ? null : <Alert type="info" title={t('.title')} content={t('.content')} />;
}
