import { translate } from '@tolvik/common/texts/translate';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { useCheckPromotions } from '@/data/queries/promotions';
import { actions } from '@/data/store/actions';
import { getCleaningPrestation } from '@/data/store/slices/basket/selectors/fields';
import { getCurrentUser } from '@/data/store/slices/users/selectors';
import { useAppDispatch, useAppSelector } from '@/data/store/store';
import { useMainStackNavigation } from '@/navigation/hooks';
import { Alert } from '@/ui/alerts/Alert';
import { TextButton } from '@/ui/buttons/TextButton';
import { Loader } from '@/ui/layout/Loader';
import { useIsSendingBooking } from '../shared/payment/useSendBooking';
import { getPromotionAlertContent } from './promotionAlert';

const t = translate('components.promo_code');

const styles = StyleSheet.create({
  section: { marginTop: 15, gap: 10 },
  link: { alignSelf: 'flex-end' },
  hidden: { display: 'none' },
});

/** Checks the promo code in the basket again when the cleaning or the user changes. */
const usePromoCodeCheck = () => {
  const promotion = useAppSelector(({ basket }) => basket.promotion);
  const cleaningPrestation = useAppSelector(getCleaningPrestation);
  const user = useAppSelector(getCurrentUser);
  const { checkPromoCode, isLoading, error, cancelChecks } = useCheckPromotions();

  const recheckStoredCode = useEffectEvent(() => {
    if (promotion.code) checkPromoCode(promotion.code);
  });
  useEffect(() => {
    if (cleaningPrestation || user) recheckStoredCode();
  }, [cleaningPrestation, user]);

  // Clear the error on unmount: otherwise the next step would show it again.
  const clearError = useEffectEvent(() => {
    if (error) cancelChecks();
  });
  useEffect(() => () => clearError(), []);

  return { promotion, error, isLoading, checkPromoCode, cancelChecks };
};

type PromoCodeProps = {
  /** A gift card can't be combined with a promo code. */
  hasGift: boolean;
};

/** Lets the customer add a promo code to a new booking, and shows whether it was accepted. */
export function PromoCode({ hasGift }: PromoCodeProps) {
  const dispatch = useAppDispatch();
  const navigation = useMainStackNavigation();
  const { promotion, error, isLoading, checkPromoCode, cancelChecks } = usePromoCodeCheck();
  const isSendingBooking = useIsSendingBooking();
  if (hasGift) return null;

  const { type, content } = getPromotionAlertContent({ promotion, error });
  const closeAlert = () => {
    cancelChecks();
    if (!promotion.success) dispatch(actions.basket.resetPromotion());
  };

  return (
    <View style={styles.section}>
      {promotion.success ? null : (
        <View style={styles.link}>
          <TextButton
            isDisabled={isSendingBooking}
            onPress={() => navigation.navigate('PromoCodeModal', { onSubmit: checkPromoCode })}
          >
            {t('.add_promo_code')}
          </TextButton>
        </View>
      )}
      {isLoading ? <Loader size="small" /> : null}
      {content.length > 0 ? (
        <Alert
          key={type}
          type={type}
          content={content}
          isClosable
          onClose={closeAlert}
          // Hidden instead of unmounted: if the same message is back after the check, the screen must not scroll to it.
          style={isLoading && styles.hidden}
        />
      ) : null}
    </View>
  );
}
