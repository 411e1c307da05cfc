import { translate } from '@tolvik/common/texts/translate';
import { Accordion } from '@/ui/cards/Accordion';
import { Text } from '@/ui/typography/Text';
import { getBasketText, getBasketTitle, type WantedPro } from './proChoiceTexts';

const t = translate('basket.previous_pros');

/** The pros that the customer asked for. The caller filters out excluded pros. */
export const ProChoices = ({ proChoices }: { proChoices: WantedPro[] }) => (
  <Accordion icon="person-filled" iconLabel={t('.icon_label')} title={getBasketTitle(proChoices)}>
    <Text>{getBasketText(proChoices)}</Text>
  </Accordion>
);
