/*
 * Turns the choice between day and night into a `Care` for the caller, then closes the modal.
 * Dismissing it without pressing either button calls just `close`, so no care is selected.
 */
import { BABYSITTING_DAY, BABYSITTING_NIGHT } from '@tolvik/common/catalogue/references';
import { translate } from '@tolvik/common/texts/translate';
import { Modal } from '@/ui/modals/Modal';
import { ModalContent } from '@/ui/modals/ModalContent';
import { Text } from '@/ui/typography/Text';
import type { Care } from './chooseCare';

const t = translate('screens.childcare_prestations.spot_modal');

type SpotModalProps = { isOpen: boolean; close: () => void; onSelection: (care: Care) => void };

/** Asks for daytime or evening childcare, which differ in hours and prices. */
export function SpotModal({ isOpen, close, onSelection }: SpotModalProps) {
  // Returns a handler rather than running at once, so `choose(BABYSITTING_DAY)` can be passed
  // during render without selecting anything.
  const choose = (care: Care) => () => {
    onSelection(care);
    close();
  };
  return (
    <Modal
      isOpen={isOpen}
      onClose={close}
      title={t('.title')}
      secondaryButton={{ children: t('.button.before'), onPress: choose(BABYSITTING_DAY) }}
      primaryButton={{
        children: t('.button.after'),
        variant: 'secondary',
        onPress: choose(BABYSITTING_NIGHT),
      }}
    >
      <ModalContent>
        <Text centered>{t('.content')}</Text>
      </ModalContent>
    </Modal>
  );
}
