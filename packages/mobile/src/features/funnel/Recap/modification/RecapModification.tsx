import { hasModificationsForCleaning } from '@tolvik/common/basket/cleaningModifications';
import { getProName } from '@tolvik/common/bookings/bookedPro';
import { isOrder } from '@tolvik/common/bookings/bookingType';
import { isRecurringCleaning } from '@tolvik/common/bookings/recurrence';
import { translate } from '@tolvik/common/texts/translate';
import { StyleSheet, View } from 'react-native';
import { actions } from '@/data/store/actions';
import { getPreviousBooking } from '@/data/store/slices/basket/selectors/bookings';
import { useAppDispatch, useAppSelector } from '@/data/store/store';
import { Basket } from '@/features/basket/shared/Basket/Basket';
import { useMainStackNavigation } from '@/navigation/hooks';
import { resetNavigationToBookingShow } from '@/navigation/resets';
import { Alert } from '@/ui/alerts/Alert';
import { Button } from '@/ui/buttons/Button';
import { ScreenLayout } from '@/ui/layout/ScreenLayout';
import { useModificationRequest } from '../../shared/modification/useModificationRequest';
import { RecapTitle } from '../RecapTitle';

const t = translate('screens.recap.modification');

/** For a regular cleaning, the title says whether one session or all sessions change. */
export const getAlertTitle = (
  isRecurring: boolean,
  updateAllOccurrences: boolean,
  hasModifications: boolean,
) => {
  if (!hasModifications) return t('.alert.no_modification.title');
  if (!isRecurring) return t('.alert.with_modifications.title.spot');
  return t(`.alert.with_modifications.title.${updateAllOccurrences ? 'all_sessions' : 'one_session'}`);
};

const styles = StyleSheet.create({ blocks: { gap: 20, paddingBottom: 20 } });

/** The summary of a modified cleaning, before it is sent. */
export function RecapModification() {
  const dispatch = useAppDispatch();
  const navigation = useMainStackNavigation();
  const basket = useAppSelector((state) => state.basket);
  const previousBooking = useAppSelector(getPreviousBooking);
  const { send, isSending, error } = useModificationRequest();
  if (!previousBooking) return null;

  const hasModifications = hasModificationsForCleaning({
    ...basket,
    booking: previousBooking,
    weeklyRecurrence: basket.weekly_recurrence,
  });
  const returnToBooking = () => {
    navigation.dispatch(resetNavigationToBookingShow(previousBooking));
    dispatch(actions.basket.reset());
  };

  return (
    <ScreenLayout
      footer={
        <Button
          size="lg"
          hasFullWidth
          isLoading={isSending}
          onPress={hasModifications ? send : returnToBooking}
        >
          {t(hasModifications ? '.button.update' : '.button.no_changes')}
        </Button>
      }
    >
      <View style={styles.blocks}>
        <RecapTitle universeReference={basket.universe} title={t('screens.recap.titles.main.update')} />
        <Basket />
        {/* A booking that no pro has accepted yet changes directly, so it needs no notice. */}
        {!hasModifications || isOrder(previousBooking) ? (
          <Alert
            type="info"
            title={getAlertTitle(
              isRecurringCleaning(previousBooking),
              basket.updateAllOccurrences,
              hasModifications,
            )}
            content={
              hasModifications
                ? t('.alert.with_modifications.text', { proName: getProName(previousBooking) })
                : t('.alert.no_modification.text')
            }
          />
        ) : null}
        {error ? <Alert type="error" content={error} /> : null}
      </View>
    </ScreenLayout>
  );
}
