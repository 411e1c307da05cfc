/*
 * Renders the recap of a changed cleaning and decides what its single button does. The basket in
 * the store is compared with the previous booking, and the resulting boolean drives the button's
 * label, its handler and the alert. With changes, the button calls `submitModification` from the
 * shared hook, whose loading flag and error feed the button and a second alert. Without changes
 * nothing is sent: the customer goes back to the booking and the basket is reset.
 */
import { hasModificationsForCleaning } from '@tolvik/common/basket/cleaningModifications';
import { getProName } from '@tolvik/common/bookings/bookedPro';
import { isOrder } from '@tolvik/common/bookings/bookingType';
import { isRecurringCleaning } from '@tolvik/common/bookings/recurrence';
import type { Booking } from '@tolvik/common/bookings/types';
import { translate } from '@tolvik/common/texts/translate';
import { StyleSheet, View } from 'react-native';
import { actions } from '@/data/store/actions';
import { getPreviousBookingOrNull } from '@/data/store/slices/basket/selectors/bookings';
import { useAppDispatch, useAppSelector } from '@/data/store/store';
import { Basket } from '@/features/basket/shared/Basket/Basket';
import { useMainStackNavigation } from '@/navigation/hooks';
import { resetNavigationToBookingShow } from '@/navigation/resets';
import { Alert } from '@/ui/alerts/Alert';
import { Button } from '@/ui/buttons/Button';
import { ScreenLayout } from '@/ui/layout/ScreenLayout';
import { useBookingModification } from '../../shared/modification/useBookingModification';
import { RecapTitle } from '../RecapTitle';

const t = translate('screens.recap.modification');

/** For a regular cleaning, the title says whether one session or all sessions change. */
export const getAlertTitle = (
  isRecurring: boolean,
  updateAllOccurrences: boolean,
  hasModifications: boolean,
) => {
  // Tested first, so for an unchanged basket the two other flags have no effect.
  if (!hasModifications) return t('.alert.no_modification.title');
  if (!isRecurring) return t('.alert.with_modifications.title.spot');
  // `updateAllOccurrences` counts only for a changed, recurring booking: `true` gives the key
  // ending in `all_sessions`, `false` the one ending in `one_session`.
  return t(`.alert.with_modifications.title.${updateAllOccurrences ? 'all_sessions' : 'one_session'}`);
};

const getAlertText = (hasModifications: boolean, proName?: string) =>
  hasModifications ? t('.alert.with_modifications.text', { proName }) : t('.alert.no_modification.text');

type RecapModificationAlertProps = { previousBooking: Booking; hasModifications: boolean };

function RecapModificationAlert({ previousBooking, hasModifications }: RecapModificationAlertProps) {
  // The scope comes from the basket being edited, while recurrence is judged on the booking as it
  // was before the change.
  const updateAllOccurrences = useAppSelector(({ basket }) => basket.updateAllOccurrences);
  return (
    <Alert
      type="info"
      title={getAlertTitle(isRecurringCleaning(previousBooking), updateAllOccurrences, hasModifications)}
      content={getAlertText(hasModifications, getProName(previousBooking))}
    />
  );
}

const styles = StyleSheet.create({ blocks: { gap: 20, paddingBottom: 20 } });

/** The summary of a modified cleaning, before it is sent. */
export function RecapModification() {
  const dispatch = useAppDispatch();
  const navigation = useMainStackNavigation();
  const basket = useAppSelector((state) => state.basket);
  const previousBooking = useAppSelector(getPreviousBookingOrNull);
  const { submitModification, isModificationLoading, error } = useBookingModification();
  // Must stay below the hooks, because React needs the same hooks in the same order on every
  // render. From here on `previousBooking` is not null, also inside the callbacks.
  if (!previousBooking) return null;

  // The basket is spread first so that `booking` and `weeklyRecurrence` win over fields of the
  // same name. The recurrence is passed again because the store spells it `weekly_recurrence`.
  const hasModifications = hasModificationsForCleaning({
    ...basket,
    booking: previousBooking,
    weeklyRecurrence: basket.weekly_recurrence,
  });
  // A booking that no pro has accepted yet changes directly, so it needs no notice.
  const shouldShowModificationAlert = !hasModifications || isOrder(previousBooking);
  // The way out when nothing changed: no request is made. The target is built from the booking
  // held by this render, so it doesn't depend on what the reset does to the store.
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
          isLoading={isModificationLoading}
          onPress={hasModifications ? submitModification : returnToBooking}
        >
          {t(hasModifications ? '.button.update' : '.button.no_changes')}
        </Button>
      }
    >
      <View style={styles.blocks}>
        <RecapTitle universeReference={basket.universe} title={t('screens.recap.titles.main.update')} />
        <Basket />
        {shouldShowModificationAlert ? (
          <RecapModificationAlert previousBooking={previousBooking} hasModifications={hasModifications} />
        ) : null}
        {error ? <Alert type="error" content={error} /> : null}
      </View>
    </ScreenLayout>
  );
}
