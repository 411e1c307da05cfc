/*
 * Puts the question in a modal with a yes and a no button, and words it by the profession and the
 * names of the wanted pros. It keeps no state: the caller opens it and must close it in its
 * handlers.
 */
import type { UniverseReference } from '@tolvik/common/catalogue/references';
import { getDefaultGenderByUniverse } from '@tolvik/common/pros/defaultGender';
import { getFormattedProJobDescription } from '@tolvik/common/pros/jobDescription';
import { formatProNames } from '@tolvik/common/pros/proNames';
import type { ProAccount } from '@tolvik/common/pros/types';
import { translate } from '@tolvik/common/texts/translate';
import { Modal } from '@/ui/modals/Modal';
import { ModalContent } from '@/ui/modals/ModalContent';
import { Text } from '@/ui/typography/Text';

const t = translate('components.exclusive_to_preferred_modal');

type ExclusiveToPreferredModalProps = {
  selectedPros: readonly ProAccount[];
  isOpen: boolean;
  /**
   * Separate from onCancel, so that the caller can tell a dismissed question from an answer of no.
   */
  onClose: () => void;
  universe: UniverseReference;
  onSubmit: () => void;
  onCancel: () => void;
};

/** Asks whether other pros may come if the only wanted pros are not available. */
export const ExclusiveToPreferredModal = ({
  selectedPros,
  isOpen,
  onClose,
  universe,
  onSubmit,
  onCancel,
}: ExclusiveToPreferredModalProps) => {
  // Names the profession in general, so it takes the plural and the universe's default gender
  // instead of those of the selected pros.
  const proProfession = getFormattedProJobDescription({
    universe,
    proGender: getDefaultGenderByUniverse(universe),
    isPluralized: true,
  });
  // The text around the names depends on the count: one pro takes the 'single' key, two or more
  // take 'multiple'.
  const firstNames = formatProNames(selectedPros);
  return (
    <Modal
      isOpen={isOpen}
      onClose={onClose}
      title={t('.title', { proProfession })}
      primaryButton={{ children: t('.buttons.yes'), onPress: onSubmit }}
      secondaryButton={{ children: t('.buttons.no'), onPress: onCancel }}
    >
      <ModalContent>
        <Text centered>
          {t(`.content.${selectedPros.length > 1 ? 'multiple' : 'single'}`, { firstNames, proProfession })}
        </Text>
      </ModalContent>
    </Modal>
  );
};
