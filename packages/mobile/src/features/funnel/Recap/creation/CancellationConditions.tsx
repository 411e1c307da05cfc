/*
 * Tells the customer how many hours before a booking it can be cancelled without fees, in a
 * wording for recurring or single bookings. The hours come from the configuration in the store. A
 * button in the sentence records the click and opens a modal with the details, whose open state is
 * kept here.
 */
import { translate } from '@tolvik/common/texts/translate';
import { getUniverseRef } from '@/data/store/slices/basket/selectors/fields';
import { orderCancellableWithoutFeesHoursSelector } from '@/data/store/slices/config';
import { getCurrentUser } from '@/data/store/slices/users/selectors';
import { useAppSelector } from '@/data/store/store';
import { CancellationModal } from '@/features/cancellation/shared/CancellationModal';
import { trackMoreAboutCancellationConditionsClick } from '@/integrations/tracking/events/funnel';
import { InlineButton } from '@/ui/buttons/InlineButton';
import { useModalObject } from '@/ui/modals/useModalObject';
import { Text } from '@/ui/typography/Text';
import { RecapSection } from './RecapSection';

const t = translate('screens.recap.cancellation_conditions');

export function CancellationConditions({ isRecurring }: { isRecurring: boolean }) {
  const { isOpen, open, close } = useModalObject();
  const user = useAppSelector(getCurrentUser);
  const universeReference = useAppSelector(getUniverseRef);
  const hours = useAppSelector(orderCancellableWithoutFeesHoursSelector);

  // The click is tracked before the modal opens. `RecapCreation` renders this section, so the mode
  // is the constant 'creation'.
  const learnMore = () => {
    trackMoreAboutCancellationConditionsClick({ user, universeReference, mode: 'creation' });
    open();
  };
  return (
    <RecapSection title={t('.title')} testID="cancel-section">
      <Text>
        {t(isRecurring ? '.text.recurring' : '.text.spot', { hours })}{' '}
        <InlineButton onPress={learnMore}>{t('base.learn_more')}</InlineButton>.
      </Text>
      <CancellationModal isOpen={isOpen} closeModal={close} />
    </RecapSection>
  );
}
