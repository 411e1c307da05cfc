import { UNIVERSES } from '@tolvik/common/catalogue/references';
import type { WantedPro } from './choiceTexts';
import { EligibleProsCount } from './EligibleProsCount';
import { ProChoices } from './ProChoices';

export const CleaningProSection = ({ wantedProChoices }: { wantedProChoices: WantedPro[] }) =>
  wantedProChoices.length > 0 ? (
    <ProChoices proChoices={wantedProChoices} />
  ) : (
    <EligibleProsCount universeRef={UNIVERSES.CLEANING} />
  );
