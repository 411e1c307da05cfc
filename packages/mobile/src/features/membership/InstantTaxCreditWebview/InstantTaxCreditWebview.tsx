import { getPotentialId } from '@tolvik/common/bookings/getPotentialId';
import type { Booking } from '@tolvik/common/bookings/types';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { formatQuery } from '@/core/http/url';
import { useMainStackNavigation, useMainStackRoute } from '@/navigation/hooks';
import { colors } from '@/ui/tokens/colors';
import { AuthenticatedWebview } from './AuthenticatedWebview';
import { useExitEvents } from './useExitEvents';

/** The first page of the customer area about the tax credit. It leads to the others. */
const HOW_IT_WORKS = '/credit-impot-instantane/comment-ca-marche';

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: colors.white100 } });

/** The website needs the id of the original request, even if a pro has accepted it since. */
const getPath = (booking: Booking) =>
  `${HOW_IT_WORKS}?${formatQuery({ potential_public_id: getPotentialId(booking) })}`;

/** Web pages to create the account that the tax credit requires. Only their own buttons lead back to the app. */
export function InstantTaxCreditWebview() {
  const navigation = useMainStackNavigation();
  const { booking } = useMainStackRoute<'InstantTaxCreditWebview'>().params ?? {};
  const { top, bottom } = useSafeAreaInsets();
  const exitEvents = useExitEvents(booking);

  return (
    <View style={[styles.screen, { paddingTop: top, paddingBottom: bottom }]}>
      {booking ? (
        <AuthenticatedWebview path={getPath(booking)} exitEvents={exitEvents} onLeave={navigation.goBack} />
      ) : null}
    </View>
  );
}
