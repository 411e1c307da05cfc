import type { CriterionName } from '@tolvik/common/childcare/bookedCriteria';
import { isStringEmpty } from '@tolvik/common/format/text';
import { translate } from '@tolvik/common/texts/translate';
import { StyleSheet, View } from 'react-native';
import { List } from '@/features/basket/shared/lines/containers';
import { NoticeModal } from '@/features/funnel/shared/NoticeModal';
import { IconButton } from '@/ui/buttons/IconButton';
import { Accordion } from '@/ui/cards/Accordion';
import { ListItem } from '@/ui/cards/ListItem';
import { useModalObject } from '@/ui/modals/useModalObject';
import { Text } from '@/ui/typography/Text';

const t = translate('components.criteria');

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', paddingVertical: 5 },
  text: { flexShrink: 1, marginRight: 10 },
});

type CriterionLineProps = { criterion: CriterionName; openCriteriaModal: (criterion: CriterionName) => void };

function CriterionLine({ criterion, openCriteriaModal }: CriterionLineProps) {
  const text = t(`.${criterion}.text`);
  return (
    <View style={styles.line}>
      <ListItem style={styles.text}>
        <Text>{text}</Text>
      </ListItem>
      <IconButton
        iconName="question-filled"
        type="infolight"
        label={t('.more_informations', { criterion: text })}
        onPress={() => openCriteriaModal(criterion)}
      />
    </View>
  );
}

type CriteriaInfoModalProps = { criterion?: CriterionName; isOpen: boolean; closeModal: () => void };

/** Explains how the criterion affects the choice of the nanny. */
const CriteriaInfoModal = ({ criterion, isOpen, closeModal }: CriteriaInfoModalProps) =>
  criterion ? (
    <NoticeModal
      isOpen={isOpen}
      close={closeModal}
      title={t(`.${criterion}.modal.title`)}
      texts={[t(`.${criterion}.modal.content`)]}
      button={t('.modal.button')}
    />
  ) : null;

type CriteriaProps = { criteria: CriterionName[]; comments?: string | null };

/** The family's criteria for the nanny, followed by its own comment. */
export function Criteria({ criteria, comments }: CriteriaProps) {
  const { isOpen, open, close, value } = useModalObject<CriterionName>();
  const comment = isStringEmpty(comments) ? undefined : comments;
  return (
    <>
      <Accordion
        icon="yes"
        title={t('basket.childcare.criteria', { count: criteria.length + (comment ? 1 : 0) })}
      >
        <List>
          {criteria.map((criterion) => (
            <CriterionLine key={criterion} criterion={criterion} openCriteriaModal={open} />
          ))}
          {comment ? (
            <ListItem>
              <Text>{t('.custom_criterion.text', { comment })}</Text>
            </ListItem>
          ) : null}
        </List>
      </Accordion>
      <CriteriaInfoModal criterion={value} isOpen={isOpen} closeModal={close} />
    </>
  );
}
