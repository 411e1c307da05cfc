import { UNIVERSES, type UniverseReference } from '@tolvik/common/catalogue/references';
import { translate } from '@tolvik/common/texts/translate';
import { InlineButton } from '@/ui/buttons/InlineButton';
import { Accordion } from '@/ui/cards/Accordion';
import { useModalObject } from '@/ui/modals/useModalObject';
import { Text } from '@/ui/typography/Text';
import { EligibleProsCountModal } from './EligibleProsCountModal';
import { ProChoices } from './ProChoices';
import type { WantedPro } from './proChoiceTexts';

const t = translate('basket.eligible_pros_count');

/** Shown when the customer has not asked for certain pros. */
function EligibleProsCount({ universeRef }: { universeRef: UniverseReference }) {
  const { isOpen, open, close } = useModalObject();
  return (
    <>
      <Accordion icon="person-filled" title={t('.several_pros_found')}>
        <Text>
          {t('.text')} <InlineButton onPress={() => open()}>{t('base.learn_more')}</InlineButton>
        </Text>
      </Accordion>
      <EligibleProsCountModal isOpen={isOpen} onClose={close} universeRef={universeRef} />
    </>
  );
}

export const CleaningProSection = ({ wantedProChoices }: { wantedProChoices: WantedPro[] }) =>
  wantedProChoices.length > 0 ? (
    <ProChoices proChoices={wantedProChoices} />
  ) : (
    <EligibleProsCount universeRef={UNIVERSES.CLEANING} />
  );
