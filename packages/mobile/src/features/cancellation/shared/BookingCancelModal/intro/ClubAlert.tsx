import { translate } from '@tolvik/common/texts/translate';
import { Alert } from '@/ui/alerts/Alert';

const t = translate('modals.booking_cancel.tolvik_club.alert');

/** Warns that the club benefits of a regular cleaning end with it. */
export const ClubAlert = () => <Alert type="info" title={t('.title')} content={t('.content')} />;
