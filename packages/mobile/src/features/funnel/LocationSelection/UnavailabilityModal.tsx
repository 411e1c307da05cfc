/*
 * Tells the customer that a search found nobody for their service. The component holds no state:
 * its parent decides through isOpen when it appears, and gets the main button and the dismissal as
 * two separate callbacks.
 */
import type { UniverseReference } from '@tolvik/common/catalogue/references';
import { translate } from '@tolvik/common/texts/translate';
import { Modal } from '@/ui/modals/Modal';
import { ModalContent } from '@/ui/modals/ModalContent';
import { Text } from '@/ui/typography/Text';

const t = translate('screens.location_selection.not_available_modal');

type UnavailabilityModalProps = {
  isOpen: boolean;
  onClose: () => void;
  onPress: () => void;
  /**
   * Picks the text under '.content.universe', which is then inserted into the first sentence.
   */
  universe: UniverseReference;
};

/** Shown when no pro of the universe works near the address. */
export const UnavailabilityModal = ({ isOpen, onClose, onPress, universe }: UnavailabilityModalProps) => (
  <Modal
    isOpen={isOpen}
    onClose={onClose}
    title={t('.title')}
    primaryButton={{ children: t('.button'), onPress }}
  >
    <ModalContent>
      <Text centered>
        {t('.content.first_line', { universe: t(`.content.universe.${universe}`).trim() })}
      </Text>
      <Text centered>{t('.content.second_line')}</Text>
    </ModalContent>
  </Modal>
);
