import { translate } from '@tolvik/common/texts/translate';
import { StyleSheet, View } from 'react-native';
import { actions } from '@/data/store/actions';
import { useAppDispatch } from '@/data/store/store';
import { useMainStackNavigation } from '@/navigation/hooks';
import { Alert } from '@/ui/alerts/Alert';
import { TextButton } from '@/ui/buttons/TextButton';
import { Loader } from '@/ui/layout/Loader';
import { useIsPaying } from '../shared/payment/usePaymentMutation';
import { getPromotionAlertContent } from './promotionAlert';
import { type BasketToCheck, usePromoCodeCheck } from './usePromoCodeCheck';

const t = translate('components.promo_code');

type PromoCodeProps = BasketToCheck & {
  /** A gift card can't be combined with a promo code. */
  hasGift: boolean;
};

const styles = StyleSheet.create({
  section: { marginTop: 15, gap: 10 },
  link: { alignSelf: 'flex-end' },
  hidden: { display: 'none' },
});

/** Lets the customer add a promo code to a new booking, and shows whether it was accepted. */
export function PromoCode({ hasGift, ...basket }: PromoCodeProps) {
  const dispatch = useAppDispatch();
  const navigation = useMainStackNavigation();
  const { error, isLoading, checkPromoCode, cancelChecks } = usePromoCodeCheck(basket);
  const isPaying = useIsPaying();
  const { promotion } = basket;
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
            isDisabled={isPaying}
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
