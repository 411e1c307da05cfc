/*
 * Lets the customer choose between one session and the whole series, and shows the consequences of
 * that choice. The choices live in the parent's state: the radio buttons and the list write to it,
 * and the new values come back through the props. They also go into getOrderCancellationInfo,
 * which returns the info used for the fee and the sessions to list.
 */
import { isCleaningReference } from '@tolvik/common/catalogue/universes';
import { translate } from '@tolvik/common/texts/translate';
import { View } from 'react-native';
import { useFeature } from '@/data/queries/features';
import { RadioButtons } from '@/ui/choices/RadioButtons';
import { useShowNextStep } from '@/ui/layout/useShowNextStep';
import { Text } from '@/ui/typography/Text';
import { RecurrentCleaningOrder } from '../../RecurrentCleaningOrder';
import { getOrderCancellationInfo } from '../cancelConditions';
import type { RecurrentOrderCancelOption } from '../cancelReasons';
import { ClubAlert } from './ClubAlert';
import { FeesAlert } from './FeesAlert';
import type { IntroProps } from './introProps';

const t = translate('modals.booking_cancel');

/**
 * The radio buttons follow this order. The values also complete the translation keys in
 * formatOption, so a new option needs a text of its own.
 */
const OPTIONS: RecurrentOrderCancelOption[] = ['only_this', 'all'];
const formatOption = (option: RecurrentOrderCancelOption) => t(`.recurrent_order_cancel.options.${option}`);

/** Asks whether to cancel all sessions or only one, and which one. */
export function RecurrentOrderIntroText({ booking, cancellationInfo, choices }: IntroProps) {
  const hasClubForCleaning = useFeature('membership_cleaning');
  const { recurrentOrderCancelOption: option, selectedRecurrenceOrderPublicId: sessionId } = choices;
  const { currentOrderCancellationInfo: info, cancellableRecurrenceOrders: sessions } =
    getOrderCancellationInfo({ booking, cancellationData: cancellationInfo.data, ...choices });
  // False as well while nothing is chosen; then neither the list nor the closing text appears.
  const isForAll = option === 'all';
  // With 'only_this' and no session chosen, this stays false even if choices.isFeeDue is true, so
  // no fee is shown before it is clear which session it belongs to. The alert has the session as
  // its key, so choosing another session mounts a new alert.
  const isFeeDue = choices.isFeeDue && (isForAll || Boolean(sessionId));
  const list = useShowNextStep(sessionId);

  return (
    <>
      <RadioButtons
        options={OPTIONS}
        selected={option}
        onSelect={choices.setRecurrentOrderCancelOption}
        formatOption={formatOption}
      />
      {isForAll && hasClubForCleaning && isCleaningReference(booking.universe) ? <ClubAlert /> : null}
      {option === 'only_this' ? (
        <View ref={list} role="radiogroup">
          {sessions.map((session) => (
            <RecurrentCleaningOrder
              key={session.public_id}
              recurrenceOrder={session}
              selectedRecurrenceOrderPublicId={sessionId}
              onPress={choices.setSelectedRecurrenceOrderPublicId}
            />
          ))}
        </View>
      ) : null}
      {info && isFeeDue ? (
        <FeesAlert key={sessionId} orderCancellationInfo={info} isForAll={isForAll} />
      ) : null}
      {option ? <Text>{t('.found_your_pro')}</Text> : null}
    </>
  );
}
