import { translate } from '@tolvik/common/texts/translate';
import { NoticeModal } from '../../shared/NoticeModal';

const t = translate('screens.prestations.cannot_add_prestation_modal');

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
    texts={prestationReference ? [t(`.${prestationReference}`)] : []}
    button={t('.button')}
  />
);
