import type { PausableOrder } from '@tolvik/common/bookings/pausable';
import { translate } from '@tolvik/common/texts/translate';
import { StyleSheet, View } from 'react-native';
import { useGetPotentialPauses } from '@/data/queries/pauses';
import { Alert } from '@/ui/alerts/Alert';
import { Separator } from '@/ui/cards/Separator';
import { Loader } from '@/ui/layout/Loader';
import { Title } from '@/ui/typography/Title';
import { NewPause } from './NewPause';
import { POTENTIAL_PAUSES_LOADED_TEST_ID } from './testIds';

const t = translate('screens.booking_infos.pause_recurrence');

const styles = StyleSheet.create({ section: { gap: 20, paddingTop: 20 } });

export function PauseOffer({ booking }: { booking: PausableOrder }) {
  const { data: pauses, error } = useGetPotentialPauses({ publicId: booking.potential_public_id });
  return (
    <View style={styles.section}>
      <Title.MD role="heading">{t('.title')}</Title.MD>
      {pauses || error ? (
        <View testID={POTENTIAL_PAUSES_LOADED_TEST_ID}>
          {error ? (
            <Alert type="error" content={error} />
          ) : (
            <NewPause booking={booking} currentPause={pauses?.[0]} />
          )}
        </View>
      ) : (
        <Loader />
      )}
      <Separator thickness={5} />
    </View>
  );
}
