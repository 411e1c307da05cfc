/*
 * Asks two questions in sequence: the income brackets appear once a marital status is chosen,
 * because they depend on it. The component keeps nothing itself and passes each answer to its
 * parent.
 */
import type { ChildcareAllowanceParams } from '@tolvik/common/basket/basketState';
import { allowanceReferenceYear } from '@tolvik/common/childcare/allowance';
import { MARITAL_STATUS } from '@tolvik/common/childcare/references';
import { translate } from '@tolvik/common/texts/translate';
import { View } from 'react-native';
import { Text } from '@/ui/typography/Text';
import { LabelledRadioButtons } from '../LabelledRadioButtons';
import { IncomeLevels } from './IncomeLevels';

const t = translate('screens.childcare_allowance');

type HouseholdProps = {
  household: ChildcareAllowanceParams;
  /**
   * Receives only the field that was just answered, such as { incomeLevel: type }. The receiver
   * must merge it into the earlier answers, since replacing them would drop the marital status and
   * hide the brackets again.
   */
  onAnswer: (answers: ChildcareAllowanceParams) => void;
};

/** Asks for the marital status and the income, on which the allowance depends. */
export function Household({ household: { maritalStatus, incomeLevel }, onAnswer }: HouseholdProps) {
  return (
    <>
      <LabelledRadioButtons
        label={t('.your_situation')}
        options={Object.values(MARITAL_STATUS)}
        selected={maritalStatus}
        onSelect={(status) => onAnswer({ maritalStatus: status })}
        formatOption={(status) => t(`.status_${status}`)}
      />
      {maritalStatus ? (
        <>
          <Text.MDBold>{t('.your_revenues', { year: allowanceReferenceYear() })}</Text.MDBold>
          <View>
            <IncomeLevels
              maritalStatus={maritalStatus}
              selectedLevel={incomeLevel}
              onLevelSelect={(type) => onAnswer({ incomeLevel: type })}
            />
          </View>
        </>
      ) : null}
    </>
  );
}
