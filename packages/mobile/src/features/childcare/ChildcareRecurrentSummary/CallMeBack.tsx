/*
 * Requests a call back for the given booking request and shows the outcome below the button. The
 * mutation supplies the state: the button is disabled while the request runs and after it
 * succeeds, which prevents a second request, but an error leaves it enabled for another try.
 */
import { translate } from '@tolvik/common/texts/translate';
import type { UserRecord } from '@tolvik/common/user';
import { useCallMeBackMutation } from '@/data/queries/callBack';
import { getBasketMode } from '@/data/store/slices/basket/selectors/fields';
import { useAppSelector } from '@/data/store/store';
import { trackChildcareCallMeBackClick } from '@/integrations/tracking/events/childcare';
import { Alert } from '@/ui/alerts/Alert';
import { ActionWithHint } from './ActionWithHint';

const t = translate('screens.summary.childcare');

/**
 * Shared by the error and the success alert, so a test has to tell them apart by content.
 */
const CHILDCARE_RECURRENT_SUMMARY_CALL_ME_BACK_TEST_ID = 'childcare-recurrent-summary-call-me-back-test-id';

/**
 * Without a `user`, the success texts get undefined for the first name and the phone number.
 */
type CallMeBackProps = { potentialPublicId: string; user?: UserRecord };

/** Asks our team to call the customer back today. */
export function CallMeBack({ potentialPublicId, user }: CallMeBackProps) {
  const mode = useAppSelector(getBasketMode);
  const { callMeBack, callMeBackError, isCallMeBackLoading, isCallMeBackSuccess } = useCallMeBackMutation();
  return (
    <>
      <ActionWithHint
        iconName="action-call"
        hint={t('.call_me_back_description')}
        isDisabled={isCallMeBackLoading || isCallMeBackSuccess}
        onPress={() => {
          callMeBack({ publicId: potentialPublicId });
          // Tracks the press itself, without waiting for the outcome of the request.
          trackChildcareCallMeBackClick({ mode, user });
        }}
      >
        {t('.call_me_back')}
      </ActionWithHint>
      {callMeBackError ? (
        <Alert
          type="error"
          content={callMeBackError}
          testID={CHILDCARE_RECURRENT_SUMMARY_CALL_ME_BACK_TEST_ID}
        />
      ) : null}
      {isCallMeBackSuccess ? (
        <Alert
          type="success"
          title={t('.call_me_back_success.title', { firstname: user?.first_name })}
          content={t('.call_me_back_success.description', { phoneNumber: user?.phone })}
          testID={CHILDCARE_RECURRENT_SUMMARY_CALL_ME_BACK_TEST_ID}
        />
      ) : null}
    </>
  );
}
