import type { CleaningPrestation } from '@tolvik/common/catalogue/types';
import { translate } from '@tolvik/common/texts/translate';
import { useEffect } from 'react';
import { useAppSelector } from '@/data/store/store';
import { Modal } from '@/ui/modals/Modal';
import { ModalContent } from '@/ui/modals/ModalContent';
import { useModalObject } from '@/ui/modals/useModalObject';
import { Text } from '@/ui/typography/Text';

const t = translate('basket.cleaning.modal.alert_promo_code');

type Choice = { isPromotionValid?: boolean; cleaningPrestation?: Pick<CleaningPrestation, 'is_recurrent'> };

/** Opens the modal each time a valid promo code is combined with a regular cleaning. */
const useRecurringCleaningPromo = ({ isPromotionValid = false, cleaningPrestation }: Choice) => {
  const { isOpen, open, close } = useModalObject();
  const hasCodeForRegularCleaning = isPromotionValid && cleaningPrestation?.is_recurrent === true;

  useEffect(() => {
    if (hasCodeForRegularCleaning) open();
  }, [hasCodeForRegularCleaning, open]);

  return { isOpen, close };
};

/** Explains, on top of any screen, that a promo code reduces only the first session of a regular cleaning. */
export function CleaningPromoModal() {
  const { cleaningPrestation, promotion } = useAppSelector((state) => state.basket);
  const { isOpen, close } = useRecurringCleaningPromo({
    isPromotionValid: promotion.success,
    cleaningPrestation,
  });

  return (
    <Modal
      isOpen={isOpen}
      title={t('.title')}
      onClose={close}
      primaryButton={{ children: t('base.close'), onPress: close }}
    >
      <ModalContent>
        <Text>{t('.after_choosing_frequency')}</Text>
      </ModalContent>
    </Modal>
  );
}
