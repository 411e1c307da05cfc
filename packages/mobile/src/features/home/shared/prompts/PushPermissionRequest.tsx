import { translate } from '@tolvik/common/texts/translate';
import { Image, StyleSheet, View } from 'react-native';
import { useBoolean } from '@/data/hooks/useBoolean';
import { actions } from '@/data/store/actions';
import { getCurrentUser } from '@/data/store/slices/users/selectors';
import { useAppDispatch, useAppSelector } from '@/data/store/store';
import { notificationsResponse } from '@/integrations/messenger/messengerEvents';
import { hasPermission, requestPermission } from '@/integrations/push/pushService';
import { tryOrReport } from '@/integrations/tryOrReport';
import { images } from '@/ui/images/images';
import { Modal } from '@/ui/modals/Modal';
import { ModalContent } from '@/ui/modals/ModalContent';
import { Text } from '@/ui/typography/Text';

const t = translate('modals.push_permission_request');

/** Asks for the permission, then registers this device for the customer's push notifications. */
const useActivatePushes = (onAnswer: () => void) => {
  const dispatch = useAppDispatch();
  const user = useAppSelector(getCurrentUser);
  const { value: isActivating, setTrue: startLoading, setFalse: stopLoading } = useBoolean(false);

  const activate = async () => {
    startLoading();
    await tryOrReport(() => requestPermission(true));
    // Checked again, because the customer may have answered in the system settings.
    const isGranted = Boolean(await tryOrReport(hasPermission));
    notificationsResponse(isGranted);
    if (isGranted) await tryOrReport(() => dispatch(actions.users.pushNotificationsSubscribed(user)));
    stopLoading();
    onAnswer();
  };
  return { activate, isActivating };
};

type PushPermissionRequestProps = { isOpen: boolean; onClose: () => void };

const styles = StyleSheet.create({
  essential: { marginTop: 10 },
  // Shifted to the left to centre the phone in the picture, which also has a bell beside it.
  picture: { width: 260, height: 150, alignSelf: 'center', left: -15, marginTop: 10 },
});

/** Explains what push notifications are for, before the system asks for the permission. */
export function PushPermissionRequest({ isOpen, onClose }: PushPermissionRequestProps) {
  const { activate, isActivating } = useActivatePushes(onClose);
  const refuse = () => {
    notificationsResponse(false);
    onClose();
  };
  return (
    <Modal
      isOpen={isOpen}
      onClose={onClose}
      title={t('.title')}
      secondaryButton={{ children: t('.buttons.later'), onPress: refuse }}
      primaryButton={{ children: t('.buttons.activate'), onPress: activate, isLoading: isActivating }}
    >
      <ModalContent>
        <Text centered>{t('.activate')}</Text>
        <View style={styles.essential}>
          <Text.MDBold centered>{t('.essential')}</Text.MDBold>
          <Text centered>{t('.alerts')}</Text>
        </View>
        <Image source={images.pushNotifications} style={styles.picture} />
      </ModalContent>
    </Modal>
  );
}
