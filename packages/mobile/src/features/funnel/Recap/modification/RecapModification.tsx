import { translate } from '@tolvik/common/texts/translate';
import { StyleSheet, View } from 'react-native';
import { getUniverseRef } from '@/data/store/slices/basket/selectors/fields';
import { useAppSelector } from '@/data/store/store';
import { Alert } from '@/ui/alerts/Alert';
import { Button } from '@/ui/buttons/Button';
import { ScreenLayout } from '@/ui/layout/ScreenLayout';
import { RecapBasket } from '../RecapBasket';
import { RecapTitle } from '../RecapTitle';
import { getNextButtonText } from './modificationTexts';
import { RecapModificationAlert } from './RecapModificationAlert';
import { useModification } from './useModification';

const t = translate('screens.recap');

const styles = StyleSheet.create({ blocks: { gap: 20, paddingBottom: 20 } });

/** The summary of a modified cleaning, before it is sent. */
export function RecapModification() {
  const universe = useAppSelector(getUniverseRef);
  const {
    previousBooking,
    hasModifications,
    shouldShowModificationAlert,
    error,
    isSending,
    submitModification,
  } = useModification();

  return (
    <ScreenLayout
      footer={
        <Button size="lg" hasFullWidth isLoading={isSending} onPress={submitModification}>
          {getNextButtonText(hasModifications)}
        </Button>
      }
    >
      <View style={styles.blocks}>
        <RecapTitle universeReference={universe} title={t('.titles.main.update')} />
        <RecapBasket />
        {previousBooking && shouldShowModificationAlert ? (
          <RecapModificationAlert previousBooking={previousBooking} hasModifications={hasModifications} />
        ) : null}
        {error ? <Alert type="error" content={error} /> : null}
      </View>
    </ScreenLayout>
  );
}
