import { translate, translateUnchecked } from '@tolvik/common/texts/translate';
import { NoticeModal } from '../../shared/NoticeModal';

const SCOPE = 'screens.prestations.cannot_add_prestation_modal';
const t = translate(SCOPE);

type CannotAddPrestationModalProps = { isOpen: boolean; onClose: () => void; prestationReference?: string };

export const CannotAddPrestationModal = ({
  isOpen,
  onClose,
  prestationReference,
}: CannotAddPrestationModalProps) => (
  <NoticeModal
    isOpen={isOpen}
    close={onClose}
    title={t('.title')}
    texts={prestationReference ? [translateUnchecked(SCOPE, prestationReference)] : []}
    button={t('.button')}
  />
);
