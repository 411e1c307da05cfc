import { translate } from '@tolvik/common/texts/translate';
import { useAppSelector } from '@/data/store/store';
import { Modal } from '@/ui/modals/Modal';
import { ModalContent } from '@/ui/modals/ModalContent';
import { Text } from '@/ui/typography/Text';
import { useRecurringCleaningPromo } from './useRecurringCleaningPromo';

const t = translate('basket.cleaning.modal.alert_promo_code');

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
