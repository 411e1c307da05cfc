import { translate } from '@tolvik/common/texts/translate';
import { potentialsCreationSelector } from '@/data/store/slices/config';
import { useAppSelector } from '@/data/store/store';
import { Modal } from '@/ui/modals/Modal';
import { ModalContent } from '@/ui/modals/ModalContent';
import { Text } from '@/ui/typography/Text';

const t = translate('alerts.default.buttons');

type ClosedUniverseNoticeProps = { isOpen: boolean; close: () => void };

/** Explains, with texts from the server, why a universe can't be booked at the moment. */
export function ClosedUniverseNotice({ isOpen, close }: ClosedUniverseNoticeProps) {
  const { title, message } = useAppSelector(potentialsCreationSelector) ?? {};
  if (!title || !message) return null;
  return (
    <Modal isOpen={isOpen} title={title} primaryButton={{ children: t('.close'), onPress: close }}>
      <ModalContent>
        {message.split('\n').map((line, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the lines have no id.
          <Text key={index}>{line || ' '}</Text>
        ))}
      </ModalContent>
    </Modal>
  );
}
