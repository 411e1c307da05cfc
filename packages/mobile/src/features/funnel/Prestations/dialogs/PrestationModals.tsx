import type { PricesByPrestation } from '@tolvik/common/pricing/types';
import { translate, translateUnchecked } from '@tolvik/common/texts/translate';
import { actions } from '@/data/store/actions';
import { useAppDispatch } from '@/data/store/store';
import { Modal } from '@/ui/modals/Modal';
import { ModalContent } from '@/ui/modals/ModalContent';
import { Text } from '@/ui/typography/Text';
import { NoticeModal } from '../../shared/NoticeModal';
import type { PrestationDialogs } from '../useAddOrRemovePrestation';
import { DurationModal } from './DurationModal';
import { ManicureModal } from './ManicureModal';

const SCOPE = 'screens.prestations';
const t = translate(SCOPE);

type BonusModalProps = { isOpen: boolean; closeModal: () => void };

const BonusModal = ({ isOpen, closeModal }: BonusModalProps) => (
  <NoticeModal
    isOpen={isOpen}
    close={closeModal}
    title={t('.bonus_modal.title')}
    texts={[t('.bonus_modal.content')]}
    button={t('base.close')}
  />
);

type CannotAddPrestationModalProps = { isOpen: boolean; onClose: () => void; prestationReference?: string };

const CannotAddPrestationModal = ({
  isOpen,
  onClose,
  prestationReference,
}: CannotAddPrestationModalProps) => (
  <NoticeModal
    isOpen={isOpen}
    close={onClose}
    title={t('.cannot_add_prestation_modal.title')}
    texts={
      prestationReference
        ? [translateUnchecked(`${SCOPE}.cannot_add_prestation_modal`, prestationReference)]
        : []
    }
    button={t('.cannot_add_prestation_modal.button')}
  />
);

type ThaiMassageModalProps = { isOpen: boolean; closeModal: () => void; onSubmit: () => void };

/** Can't be closed without choosing one of the two answers. */
const ThaiMassageModal = ({ isOpen, closeModal, onSubmit }: ThaiMassageModalProps) => (
  <Modal
    isOpen={isOpen}
    title={t('.thai_massage_modal.title')}
    secondaryButton={{ children: t('base.no'), onPress: closeModal }}
    primaryButton={{ children: t('base.yes'), onPress: onSubmit }}
  >
    <ModalContent>
      <Text centered>{t('.thai_massage_modal.content')}</Text>
    </ModalContent>
  </Modal>
);

type PrestationModalsProps = {
  dialogs: PrestationDialogs;
  addOrRemovePrestation: (reference: string, isBonus?: boolean, force?: boolean) => void;
  selected: string[];
  prices: PricesByPrestation;
  hasOrWantsMembership: boolean;
};

/** The dialogs that a tap on a prestation can open. */
export function PrestationModals({
  dialogs,
  addOrRemovePrestation,
  selected,
  ...pricing
}: PrestationModalsProps) {
  const dispatch = useAppDispatch();
  const { thaiMassage, bonus, manicure, cannotAdd, duration } = dialogs;

  const acceptMen = () => {
    dispatch(actions.basket.setBasketAttributeValue('proGender', 'dont_care'));
    thaiMassage.close();
  };
  const removeAnyway = () => {
    if (manicure.value) addOrRemovePrestation(manicure.value, false, true);
    manicure.close();
  };
  const takeDuration = (reference: string) => {
    addOrRemovePrestation(reference);
    duration.close();
  };

  return (
    <>
      <ThaiMassageModal isOpen={thaiMassage.isOpen} closeModal={thaiMassage.close} onSubmit={acceptMen} />
      <BonusModal isOpen={bonus.isOpen} closeModal={bonus.close} />
      <ManicureModal
        isOpen={manicure.isOpen}
        onClose={manicure.close}
        onSelection={removeAnyway}
        prestation={manicure.value}
      />
      <CannotAddPrestationModal
        isOpen={cannotAdd.isOpen}
        onClose={cannotAdd.close}
        prestationReference={cannotAdd.value}
      />
      <DurationModal
        {...pricing}
        isOpen={duration.isOpen}
        onClose={duration.close}
        prestation={duration.value}
        onSelectDuration={takeDuration}
        isPrestationSelected={(reference) => selected.includes(reference)}
      />
    </>
  );
}
