/*
 * Renders the allowance step, while useAllowance holds its state and sends the request. An
 * eligible family sees the household questions and may skip them. Any other family sees a message
 * that depends on the youngest child's age, and can go on at once.
 */
import { getAllowanceMessage } from '@tolvik/common/childcare/allowance';
import type { YoungestChildAge } from '@tolvik/common/childcare/types';
import { translate } from '@tolvik/common/texts/translate';
import { StyleSheet, View } from 'react-native';
import { PotentialStepWrapper } from '@/features/funnel/shared/PotentialStepWrapper/PotentialStepWrapper';
import { TopErrorAlert } from '@/ui/alerts/TopErrorAlert';
import { TextButton } from '@/ui/buttons/TextButton';
import { DescriptionHeader } from '@/ui/layout/DescriptionHeader';
import { Household } from './Household';
import { useAllowance } from './useAllowance';

const t = translate('screens.childcare_allowance');

const NoAllowanceMessage = ({ youngestChildAge }: { youngestChildAge?: YoungestChildAge }) => (
  <DescriptionHeader title={t('.titles.no_allowance')} text={t(getAllowanceMessage(youngestChildAge))} />
);

const styles = StyleSheet.create({ content: { paddingHorizontal: 20, paddingVertical: 10, gap: 20 } });

/** The last step of a request for regular childcare: estimates the state's allowance, then sends the request. */
export function ChildcareAllowance() {
  const { youngestChildAge, isEligible, household, onAnswer, isScreenLoading, errors, send, skip } =
    useAllowance();
  // For an eligible family, next waits for an income level. Checking the level is enough, because
  // the brackets appear only once a marital status is chosen. The skip button disappears while the
  // request is pending, so that it can't start another one.
  return (
    <PotentialStepWrapper
      withBasket={false}
      nextDisabled={isEligible && !household.incomeLevel}
      nextLoading={isScreenLoading}
      onNext={send}
    >
      {isEligible ? (
        <DescriptionHeader title={t('.titles.main')} />
      ) : (
        <NoAllowanceMessage youngestChildAge={youngestChildAge} />
      )}
      <View style={styles.content}>
        <TopErrorAlert errors={errors} />
        {isEligible ? <Household household={household} onAnswer={onAnswer} /> : null}
        {isEligible && !isScreenLoading ? (
          <TextButton size="sm" centered onPress={skip}>
            {t('.skip_step')}
          </TextButton>
        ) : null}
      </View>
    </PotentialStepWrapper>
  );
}
