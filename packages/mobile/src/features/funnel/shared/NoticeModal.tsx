/*
 * Shows a list of paragraphs in a modal, where the button and the modal's own closing both call
 * the same handler.
 */
import { StyleSheet } from 'react-native';
import { Modal } from '@/ui/modals/Modal';
import { ModalContent } from '@/ui/modals/ModalContent';
import { Text } from '@/ui/typography/Text';

/**
 * Goes to each paragraph but the first: of two texts, only the second gets the space above.
 */
const styles = StyleSheet.create({ next: { marginTop: 10 } });

/**
 * Each text is also its React key, so the texts must differ.
 */
type NoticeModalProps = {
  isOpen: boolean;
  close: () => void;
  title: string;
  /** The paragraphs of the message. */
  texts: string[];
  button: string;
};

/** A message with a single button that closes it. */
export const NoticeModal = ({ isOpen, close, title, texts, button }: NoticeModalProps) => (
  <Modal isOpen={isOpen} title={title} onClose={close} primaryButton={{ children: button, onPress: close }}>
    <ModalContent>
      {texts.map((text, index) => (
        <Text key={text} centered style={index > 0 && styles.next}>
          {text}
        </Text>
      ))}
    </ModalContent>
  </Modal>
);
