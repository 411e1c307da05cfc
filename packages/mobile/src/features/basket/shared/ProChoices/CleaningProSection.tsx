import { UNIVERSES } from '@tolvik/common/catalogue/references';
import { EligibleProsCount } from './EligibleProsCount';
import { ProChoices } from './ProChoices';
import type { WantedPro } from './proChoiceTexts';

export const CleaningProSection = ({ wantedProChoices }: { wantedProChoices: WantedPro[] }) =>
  wantedProChoices.length > 0 ? (
    <ProChoices proChoices={wantedProChoices} />
  ) : (
    <EligibleProsCount universeRef={UNIVERSES.CLEANING} />
  );
