import type { CriterionName } from '@tolvik/common/childcare/criteria';
import { isStringEmpty } from '@tolvik/common/format/text';
import { translate } from '@tolvik/common/texts/translate';
import { List } from '@/features/basket/shared/lines/containers';
import { Accordion } from '@/ui/cards/Accordion';
import { ListItem } from '@/ui/cards/ListItem';
import { useModalObject } from '@/ui/modals/useModalObject';
import { Text } from '@/ui/typography/Text';
import { CriteriaInfoModal } from './CriteriaInfoModal';
import { CriterionLine } from './CriterionLine';

const t = translate('basket.childcare');

type CriteriaProps = { criteria: CriterionName[]; comments?: string | null };

/** The family's criteria for the nanny, followed by its own comment. */
export function Criteria({ criteria, comments }: CriteriaProps) {
  const { isOpen, open, close, value } = useModalObject<CriterionName>();
  const comment = isStringEmpty(comments) ? undefined : comments;
  return (
    <>
      <Accordion icon="yes" title={t('.criteria', { count: criteria.length + (comment ? 1 : 0) })}>
        <List>
          {criteria.map((criterion) => (
            <CriterionLine key={criterion} criterion={criterion} openCriteriaModal={open} />
          ))}
          {comment ? (
            <ListItem>
              <Text>{t('components.criteria.custom_criterion.text', { comment })}</Text>
            </ListItem>
          ) : null}
        </List>
      </Accordion>
      <CriteriaInfoModal criterion={value} isOpen={isOpen} closeModal={close} />
    </>
  );
}
