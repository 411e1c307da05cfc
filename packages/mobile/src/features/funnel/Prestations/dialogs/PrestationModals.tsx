import type { PricesByPrestation } from '@tolvik/common/pricing/types';
import { actions } from '@/data/store/actions';
import { useAppDispatch } from '@/data/store/store';
import type { PrestationDialogs } from '../useAddOrRemovePrestation';
import { BonusModal } from './BonusModal';
import { CannotAddPrestationModal } from './CannotAddPrestationModal';
import { DurationModal } from './DurationModal';
import { ManicureModal } from './ManicureModal';
import { ThaiMassageModal } from './ThaiMassageModal';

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
