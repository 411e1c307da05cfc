import type { ChildrenCount, YoungestChildAge } from '@tolvik/common/childcare/types';
import { translate } from '@tolvik/common/texts/translate';
import { Accordion } from '@/ui/cards/Accordion';
import { Text } from '@/ui/typography/Text';

const t = translate('basket.childcare.children_info');

type ChildrenInfoProps = { childrenCount?: ChildrenCount | null; youngestChildAge?: YoungestChildAge | null };

export const ChildrenInfo = ({ childrenCount, youngestChildAge }: ChildrenInfoProps) =>
  childrenCount && youngestChildAge ? (
    <Accordion icon="child" title={t('.title.text', { children: t(`.title.count.${childrenCount}`) })}>
      <Text>{t('.content.text', { age: t(`.content.age.${youngestChildAge}`) })}</Text>
    </Accordion>
  ) : null;
