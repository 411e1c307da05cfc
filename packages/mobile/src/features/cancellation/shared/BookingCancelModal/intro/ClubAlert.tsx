import { translate } from '@tolvik/common/texts/translate';
import { Alert } from '@/ui/alerts/Alert';

const t = translate('modals.booking_cancel.tolvik_club.alert');

/** What a regular cleaning grants ends with it. */
export const ClubAlert = () => <Alert type="info" title={t('.title')} content={t('.content')} />;
