import { translate } from '@tolvik/common/texts/translate';
import { Image, StyleSheet, View } from 'react-native';
import type { User } from '@/data/session/user';
import { notificationsResponse } from '@/integrations/messenger/messengerEvents';
import { images } from '@/ui/images/images';
import { Modal } from '@/ui/modals/Modal';
import { ModalContent } from '@/ui/modals/ModalContent';
import { Text } from '@/ui/typography/Text';
import { useActivatePushes } from './useActivatePushes';

const t = translate('modals.push_permission_request');

type PushPermissionRequestProps = { isOpen: boolean; onClose: () => void; user?: User };

const styles = StyleSheet.create({
  essential: { marginTop: 10 },
  // Shifted to the left to centre the phone in the picture, which also has a bell beside it.
  picture: { width: 260, height: 150, alignSelf: 'center', left: -15, marginTop: 10 },
});

/** Explains what push notifications are for, before the system asks for the permission. */
export function PushPermissionRequest({ isOpen, onClose, user }: PushPermissionRequestProps) {
  const { activate, isActivating } = useActivatePushes(user, onClose);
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
