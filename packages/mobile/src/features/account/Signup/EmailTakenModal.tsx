import { translate } from '@tolvik/common/texts/translate';
import { StyleSheet } from 'react-native';
import { useMainStackNavigation, useMainStackRoute } from '@/navigation/hooks';
import { Modal } from '@/ui/modals/Modal';
import { ModalContent } from '@/ui/modals/ModalContent';
import { Text } from '@/ui/typography/Text';

const t = translate('alerts.email_taken_error');

type EmailTakenModalProps = { email: string; isOpen: boolean; closeModal: () => void };

const styles = StyleSheet.create({ advice: { marginTop: 10 } });

/** Tells that the email address already has an account, and offers to sign in with it. */
export function EmailTakenModal({ email, isOpen, closeModal }: EmailTakenModalProps) {
  const navigation = useMainStackNavigation();
  const { params } = useMainStackRoute<'Signup'>();

  const signIn = () => {
    closeModal();
    navigation.navigate('SignIn', { ...params, email });
  };

  return (
    <Modal
      isOpen={isOpen}
      onClose={closeModal}
      title={t('.title')}
      primaryButton={{ children: t('.buttons.sign_in'), onPress: signIn }}
      secondaryButton={{ children: t('.buttons.change_email'), onPress: closeModal }}
    >
      <ModalContent>
        <Text centered>{t('.content_1', { email })}</Text>
        <Text centered style={styles.advice}>
          {t('.content_2')}
        </Text>
      </ModalContent>
    </Modal>
  );
}
