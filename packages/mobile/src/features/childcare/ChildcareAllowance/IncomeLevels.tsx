import type { ChildrenParams } from '@tolvik/common/basket/basketState';
import type { Cents, Universe } from '@tolvik/common/catalogue/types';
import { computeAllowanceAmount } from '@tolvik/common/childcare/allowance';
import {
  allowanceIncomeLevelTitle,
  getChildcareAllowanceLevels,
} from '@tolvik/common/childcare/allowanceLevels';
import type { MaritalStatus } from '@tolvik/common/childcare/types';
import { formatPrice } from '@tolvik/common/format/prices';
import { translate } from '@tolvik/common/texts/translate';
import { RadioBlock, RadioBlockSeparators } from '@/ui/choices/RadioBlock';
import { Text } from '@/ui/typography/Text';

const t = translate('screens.childcare_allowance');

type IncomeLevelsProps = {
  selectedLevel?: string;
  onLevelSelect: (type: string) => void;
  universe?: Universe;
  maritalStatus: MaritalStatus;
  childrenParams: ChildrenParams;
  /** Price of one month of childcare. */
  totalPrice: Cents;
};

/** The income brackets. The selected one shows the monthly allowance. */
export const IncomeLevels = ({
  selectedLevel,
  onLevelSelect,
  universe,
  maritalStatus,
  childrenParams,
  totalPrice,
}: IncomeLevelsProps) => (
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
