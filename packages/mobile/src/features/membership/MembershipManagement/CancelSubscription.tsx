import { translate } from '@tolvik/common/texts/translate';
import { StyleSheet, View } from 'react-native';
import { useDeleteMembershipMutation } from '@/data/queries/memberships';
import { actions } from '@/data/store/actions';
import { useAppDispatch } from '@/data/store/store';
import { useMainStackNavigation } from '@/navigation/hooks';
import { resetNavigationToAccountScreen } from '@/navigation/resets';
import { Alert } from '@/ui/alerts/Alert';
import { Modal } from '@/ui/modals/Modal';
import { ModalContent } from '@/ui/modals/ModalContent';
import { useModalObject } from '@/ui/modals/useModalObject';
import { Text } from '@/ui/typography/Text';
import { SubscriptionRow, useTrackMembershipManagement } from './SubscriptionRow';

const t = translate('screens.membership_management');

const styles = StyleSheet.create({ error: { marginHorizontal: 20, marginBottom: 30 } });

type CancelMembershipModalProps = {
  isOpen: boolean;
  onClose: () => void;
  cancelMembership: () => void;
  isCancellingMembership: boolean;
};

const CancelMembershipModal = ({
  isOpen,
  onClose,
  cancelMembership,
  isCancellingMembership,
}: CancelMembershipModalProps) => (
  <Modal
    isOpen={isOpen}
    onClose={onClose}
    title={t('.modals.cancel_subscription.title')}
    primaryButton={{
      children: t('.modals.cancel_subscription.button'),
      onPress: cancelMembership,
      isLoading: isCancellingMembership,
    }}
  >
    <ModalContent>
      <Text centered>{t('.modals.cancel_subscription.content')}</Text>
    </ModalContent>
  </Modal>
);

/** Cancels a paid membership, after a confirmation. */
export function CancelSubscription({ publicId }: { publicId: string }) {
  const dispatch = useAppDispatch();
  const navigation = useMainStackNavigation();
  const track = useTrackMembershipManagement();
  const { isOpen, open, close } = useModalObject();
  // Refetch the membership even if the request fails: the server may have cancelled it although the response was lost.
  const { cancelMembership, isCancellingMembership, cancelMembershipErrors } = useDeleteMembershipMutation(
    () => dispatch(actions.users.fetchCustomer()),
  );

  const openConfirmation = () => {
    open();
    track('CancelMembershipLinkClick');
  };

  const confirm = () => {
    cancelMembership(
      { publicId },
      {
        onSuccess: () => {
          close();
          navigation.dispatch(resetNavigationToAccountScreen({ isMembershipDeleted: true }));
        },
        onError: close,
      },
    );
    track('ConfirmClubCancellationButtonClick');
  };

  return (
    <View>
      <SubscriptionRow label={t('.buttons.cancel_subscription')} onPress={openConfirmation} />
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
