/*
 * Shows the details of one cleaning option in a modal: a title, a picture if there is one, and a
 * text. The parent holds the open state, and the modal's own close and the button both call the
 * same `onClose`.
 */
import type { PrestationOption } from '@tolvik/common/catalogue/types';
import { translate } from '@tolvik/common/texts/translate';
import { StyleSheet } from 'react-native';
import { CloudImage } from '@/ui/images/CloudImage';
import { Modal } from '@/ui/modals/Modal';
import { ModalContent } from '@/ui/modals/ModalContent';
import { Text } from '@/ui/typography/Text';

const t = translate('screens.cleaning_options');

/**
 * CloudImage gets both numbers, but the style uses only the height: on screen the picture is as
 * wide as its container.
 */
const PICTURE = { width: 335, height: 176 };

type CleaningOptionModalProps = {
  option?: PrestationOption;
  isOpen: boolean;
  onClose: () => void;
};

const styles = StyleSheet.create({
  picture: { width: '100%', height: PICTURE.height, borderRadius: 10, marginBottom: 20 },
});

export function CleaningOptionModal({ option, isOpen, onClose }: CleaningOptionModalProps) {
  // Covers a missing option as well as one without `info`, so the destructuring below can't fail.
  if (!option?.info) return null;
  const { title, content, image_urls } = option.info;
  return (
    <Modal
      isOpen={isOpen}
      onClose={onClose}
      title={title}
      primaryButton={{ children: t('base.got_it'), onPress: onClose }}
    >
      <ModalContent>
        {image_urls?.mobile ? (
          <CloudImage
            url={image_urls.mobile}
            cloudImageWidth={PICTURE.width}
            cloudImageHeight={PICTURE.height}
            alt={t('.details.image_alt', { option: option.title })}
            style={styles.picture}
          />
        ) : null}
        <Text centered>{content}</Text>
      </ModalContent>
    </Modal>
  );
}
