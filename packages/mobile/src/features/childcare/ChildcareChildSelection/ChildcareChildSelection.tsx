/*
 * Asks how many children need care and how old the youngest is. Both answers start from the
 * basket, live in local state, and return to the basket together when the customer goes on. A
 * child under three can't be selected: a separate button opens a notice instead.
 */
import { CHILD_COUNT_VALUES, YOUNGEST_CHILD_AGE } from '@tolvik/common/childcare/references';
import { translate } from '@tolvik/common/texts/translate';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { actions } from '@/data/store/actions';
import { getBasketMode, getUniverseRef } from '@/data/store/slices/basket/selectors/fields';
import { getCurrentUser } from '@/data/store/slices/users/selectors';
import { useAppDispatch, useAppSelector } from '@/data/store/store';
import { NoticeModal } from '@/features/funnel/shared/NoticeModal';
import { PotentialStepWrapper } from '@/features/funnel/shared/PotentialStepWrapper/PotentialStepWrapper';
import { trackMyChildIsUnder3Click } from '@/integrations/tracking/events/childcare';
import { useMainStackNavigation } from '@/navigation/hooks';
import { TextButton } from '@/ui/buttons/TextButton';
import { DescriptionHeader } from '@/ui/layout/DescriptionHeader';
import { useModalObject } from '@/ui/modals/useModalObject';
import { LabelledRadioButtons } from '../LabelledRadioButtons';

/**
 * Keys that start with a dot belong to this screen. Others, such as
 * 'inputs.children_count.values.2', are given in full.
 */
const t = translate('screens.childcare_child_selection');

type TooYoungChildModalProps = { isOpen: boolean; onClose: () => void };

/**
 * Only informs: closing it changes neither answer, and the customer stays on this step.
 */
const TooYoungChildModal = ({ isOpen, onClose }: TooYoungChildModalProps) => (
  <NoticeModal
    isOpen={isOpen}
    close={onClose}
    title={t('.too_young_title')}
    texts={[t('.too_young_message')]}
    button={t('screens.activities.modal.buttonText')}
  />
);

/** There is no childcare for children under three. */
const AGES = [YOUNGEST_CHILD_AGE.BETWEEN_3_AND_6, YOUNGEST_CHILD_AGE.MORE_THAN_6];

const styles = StyleSheet.create({ content: { paddingHorizontal: 20, paddingVertical: 10, gap: 25 } });

export function ChildcareChildSelection() {
  const dispatch = useAppDispatch();
  const navigation = useMainStackNavigation();
  const childrenParams = useAppSelector(({ basket }) => basket.childrenParams);
  const user = useAppSelector(getCurrentUser);
  // The reference and the mode do not affect what is shown. They only go into the tracking event
  // below.
  const universeReference = useAppSelector(getUniverseRef);
  const mode = useAppSelector(getBasketMode);
  // The basket gives only the first value. Later choices stay here, so leaving the step without
  // going on does not change the basket.
  const [childrenCount, setChildrenCount] = useState(childrenParams.childrenCount);
  const [youngestChildAge, setYoungestChildAge] = useState(childrenParams.youngestChildAge);
  const tooYoungModal = useModalObject();

  const goOn = () => {
    // Stores both answers in one object, because the basket keeps them as a single attribute. This
    // comes before the navigation, so that the next screen finds the new values.
    dispatch(actions.basket.setBasketAttributeValue('childrenParams', { childrenCount, youngestChildAge }));
    navigation.navigate('ChildcarePrestations');
  };
  // Both answers are required. The test is for falsy values, so a count of 0 would be treated as
  // missing too.
  return (
    <PotentialStepWrapper withBasket={false} nextDisabled={!childrenCount || !youngestChildAge} onNext={goOn}>
      <TooYoungChildModal isOpen={tooYoungModal.isOpen} onClose={tooYoungModal.close} />
      <DescriptionHeader title={t('.titles.main')} />
      <View style={styles.content}>
        <LabelledRadioButtons
          label={t('.children_count')}
          options={CHILD_COUNT_VALUES}
          selected={childrenCount}
          onSelect={setChildrenCount}
          formatOption={(count) => t(`inputs.children_count.values.${count}`)}
        />
        <LabelledRadioButtons
          label={t('.youngest_child_age')}
          options={AGES}
          selected={youngestChildAge}
          onSelect={setYoungestChildAge}
          formatOption={(age) => t(`inputs.youngest_child_age.values.${age}`)}
        />
        <TextButton
          size="sm"
          centered
          onPress={() => {
            // Runs on each press, so opening the notice twice is tracked twice.
            trackMyChildIsUnder3Click({ user, universeReference, mode });
            tooYoungModal.open();
          }}
        >
          {t('.too_young_child_has')}
        </TextButton>
      </View>
    </PotentialStepWrapper>
  );
}
