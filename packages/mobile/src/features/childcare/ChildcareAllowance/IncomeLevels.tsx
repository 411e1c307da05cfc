/*
 * Lists the income brackets as radio blocks and computes the allowance that belongs to each. The
 * brackets depend on the current universe, the marital status and the children in the basket, the
 * amount also on the basket's total price. The choice belongs to the parent, which gets the type
 * of the pressed bracket.
 */
import { computeAllowanceAmount } from '@tolvik/common/childcare/allowance';
import {
  allowanceIncomeLevelTitle,
  getChildcareAllowanceLevels,
} from '@tolvik/common/childcare/allowanceLevels';
import type { MaritalStatus } from '@tolvik/common/childcare/types';
import { formatPrice } from '@tolvik/common/format/prices';
import { translate } from '@tolvik/common/texts/translate';
import { getCurrentUniverse } from '@/data/store/slices/basket/selectors/universe';
import { useAppSelector } from '@/data/store/store';
import { useBasketPrices } from '@/features/basket/shared/Basket/useBasketPrices';
import { RadioBlock, RadioBlockSeparators } from '@/ui/choices/RadioBlock';
import { Text } from '@/ui/typography/Text';

const t = translate('screens.childcare_allowance');

type IncomeLevelsProps = {
  maritalStatus: MaritalStatus;
  selectedLevel?: string;
  onLevelSelect: (type: string) => void;
};

/** The income brackets. The selected one shows the monthly allowance. */
export function IncomeLevels({ maritalStatus, selectedLevel, onLevelSelect }: IncomeLevelsProps) {
  const universe = useAppSelector(getCurrentUniverse);
  const childrenParams = useAppSelector(({ basket }) => basket.childrenParams);
  // The estimate is computed while rendering, so it follows a change of the price.
  const { totalPrice } = useBasketPrices();
  // Nothing is listed if there are no levels. The type of a level is both the React key and the
  // stored answer, so it has to be unique within the list.
  return (
    <RadioBlockSeparators>
      {getChildcareAllowanceLevels({ universe, maritalStatus, ...childrenParams })?.map((level) => (
        <RadioBlock
          key={level.type}
          title={allowanceIncomeLevelTitle(level)}
          checked={level.type === selectedLevel}
          onPress={() => onLevelSelect(level.type)}
        >
          <Text>
            {t('.estimation')}
            <Text.MDBold>
              {t('.allowance', { amount: formatPrice(computeAllowanceAmount(level.amount, totalPrice)) })}
            </Text.MDBold>
          </Text>
          <Text>{t('.caf_allowance')}</Text>
        </RadioBlock>
      ))}
    </RadioBlockSeparators>
  );
}
