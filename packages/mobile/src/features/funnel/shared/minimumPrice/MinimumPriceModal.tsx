import { formatPrice } from '@tolvik/common/format/prices';
import { hasBasketReachedMinimumPrice } from '@tolvik/common/pricing/hasBasketReachedMinimumPrice';
import { translate } from '@tolvik/common/texts/translate';
import { StyleSheet } from 'react-native';
import { actions } from '@/data/store/actions';
import { useAppDispatch } from '@/data/store/store';
import { Modal } from '@/ui/modals/Modal';
import { ModalContent } from '@/ui/modals/ModalContent';
import { useModalObject } from '@/ui/modals/useModalObject';
import { Text } from '@/ui/typography/Text';
import { useBasketMinimum } from './useBasketMinimum';

const t = translate('screens.prestations.min_price_modal');

type MinimumPriceTexts = { formattedSurcharge: string; formattedMinPrice: string };

/** Whether the basket has reached the minimum price, and the dialog that offers to pay the difference. */
export const useMinPriceModal = (onMinPriceAccepted: () => void) => {
  const dispatch = useAppDispatch();
  const basket = useBasketMinimum();
  const minPriceModal = useModalObject<MinimumPriceTexts>();
  const { currentPrice, minimumPrice } = basket;
  return {
    minPriceModal,
    openMinPriceModal: () =>
      minPriceModal.open({
        formattedSurcharge: formatPrice(minimumPrice - currentPrice),
        formattedMinPrice: formatPrice(minimumPrice),
      }),
    acceptMinPriceSurcharge: () => {
      dispatch(actions.basket.acceptMinPriceSurcharge());
      minPriceModal.close();
      onMinPriceAccepted();
    },
    hasBasketReachedMinimumPrice: hasBasketReachedMinimumPrice(basket),
  };
};

const styles = StyleSheet.create({ question: { marginTop: 15 } });

type MinimumPriceModalProps = Pick<
  ReturnType<typeof useMinPriceModal>,
  'minPriceModal' | 'acceptMinPriceSurcharge'
>;

/** Asks whether the customer pays the difference to the minimum price of a booking. */
export const MinimumPriceModal = ({
  minPriceModal: { isOpen, close, value },
  acceptMinPriceSurcharge,
}: MinimumPriceModalProps) => (
  <Modal
    isOpen={isOpen}
    title={t('.title')}
    onClose={close}
    secondaryButton={{ children: t('base.back'), onPress: close }}
    primaryButton={{ children: t('base.accept'), onPress: acceptMinPriceSurcharge }}
  >
    <ModalContent>
      <Text centered>{t('.content_1', { minimumPrice: value?.formattedMinPrice ?? '' })}</Text>
      <Text centered style={styles.question}>
        {t('.content_2', { surcharge: value?.formattedSurcharge ?? '' })}
      </Text>
    </ModalContent>
  </Modal>
);
