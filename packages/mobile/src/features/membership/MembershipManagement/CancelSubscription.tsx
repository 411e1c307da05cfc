import { translate } from '@tolvik/common/texts/translate';
import { StyleSheet, View } from 'react-native';
import { useDeleteMembershipMutation } from '@/data/queries/memberships';
import { actions } from '@/data/store/actions';
import { useAppDispatch } from '@/data/store/store';
import { useMainStackNavigation } from '@/navigation/hooks';
import { resetNavigationToAccountScreen } from '@/navigation/resets';
import { useIsStillInFront } from '@/navigation/useIsStillInFront';
import { Alert } from '@/ui/alerts/Alert';
import { useModalObject } from '@/ui/modals/useModalObject';
import { CancelMembershipModal } from './CancelMembershipModal';
import { SubscriptionRow } from './SubscriptionRow';
import { useTrackMembershipManagement } from './useTrackMembershipManagement';

const t = translate('screens.membership_management');

const styles = StyleSheet.create({ error: { marginHorizontal: 20, marginBottom: 30 } });

/** Ends a membership that is paid for, once the customer has confirmed it. */
export function CancelSubscription({ publicId }: { publicId: string }) {
  const dispatch = useAppDispatch();
  const navigation = useMainStackNavigation();
  const track = useTrackMembershipManagement();
  const { isOpen, open, close } = useModalObject();
  const isStillInFront = useIsStillInFront();
  // Also for those who have gone back meanwhile. After a failure it may have ended all the same, with the answer
  // lost on its way.
  const { cancelMembership, isCancellingMembership, cancelMembershipErrors } = useDeleteMembershipMutation(
    () => dispatch(actions.users.fetchMembership()),
  );

  const ask = () => {
    open();
    track('CancelMembershipLinkClick');
  };

  const confirm = () => {
    cancelMembership(
      { publicId },
      {
        onSuccess: () => {
          close();
          if (!isStillInFront()) return;
          const navigationParams = { isMembershipDeleted: true };
          navigation.dispatch(resetNavigationToAccountScreen({ navigationParams }));
        },
        onError: close,
      },
    );
    track('ConfirmClubCancellationButtonClick');
  };

  return (
    <View>
      <SubscriptionRow label={t('.buttons.cancel_subscription')} onPress={ask} />
      {cancelMembershipErrors ? (
        <Alert
          type="error"
          title={t('.errors.cancel_subscription.title')}
          content={cancelMembershipErrors}
          isClosable
          style={styles.error}
        />
      ) : null}
      <CancelMembershipModal
        isOpen={isOpen}
        onClose={close}
        cancelMembership={confirm}
        isCancellingMembership={isCancellingMembership}
      />
    </View>
  );
}
