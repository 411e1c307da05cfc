import type { ChildcareAllowanceParams, ChildrenParams } from '@tolvik/common/basket/basketState';
import type { Universe } from '@tolvik/common/catalogue/types';
import { allowanceReferenceYear } from '@tolvik/common/childcare/allowance';
import { MARITAL_STATUS } from '@tolvik/common/childcare/references';
import { translate } from '@tolvik/common/texts/translate';
import { View } from 'react-native';
import { useBasketPrices } from '@/features/basket/shared/Basket/useBasketPrices';
import { Text } from '@/ui/typography/Text';
import { LabelledRadioButtons } from '../LabelledRadioButtons';
import { IncomeLevels } from './IncomeLevels';

const t = translate('screens.childcare_allowance');

type HouseholdProps = {
  universe?: Universe;
  childrenParams: ChildrenParams;
  household: ChildcareAllowanceParams;
  onAnswer: (answers: ChildcareAllowanceParams) => void;
};

/** Asks for the marital status and the income, on which the allowance depends. */
export function Household({ universe, childrenParams, household, onAnswer }: HouseholdProps) {
  const { totalPrice } = useBasketPrices();
  const { maritalStatus, incomeLevel } = household;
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
              selectedLevel={incomeLevel}
              onLevelSelect={(type) => onAnswer({ incomeLevel: type })}
              universe={universe}
              maritalStatus={maritalStatus}
              childrenParams={childrenParams}
              totalPrice={totalPrice}
            />
          </View>
        </>
      ) : null}
    </>
  );
}
