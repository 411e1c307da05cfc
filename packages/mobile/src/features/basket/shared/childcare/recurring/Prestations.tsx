import type { ChildcareSchedule } from '@tolvik/common/childcare/types';
import { formatPricePerHour } from '@tolvik/common/format/prices';
import type { ChildcarePrices } from '@tolvik/common/pricing/types';
import { translate } from '@tolvik/common/texts/translate';
import { Accordion } from '@/ui/cards/Accordion';
import { Text } from '@/ui/typography/Text';
import { MonthlyPrices } from './MonthlyPrices';

const t = translate('basket');

type PrestationsProps = {
  prices: ChildcarePrices;
  schedules: ChildcareSchedule[];
  childrenCount?: number | null;
};

/** The monthly price of regular childcare, once its hours and the number of children are chosen. */
export const Prestations = ({ prices, schedules, childrenCount }: PrestationsProps) => (
  <Accordion
    isOpen
    icon="basket-filled"
    title={t('.childcare.recurring_prestation_title')}
    subtitle={
      <Text.SM>
        {t('.childcare.recurring_prestation_subtitle', {
          pricePerHour: formatPricePerHour(prices.hourlyPrice),
        })}
      </Text.SM>
    }
  >
    {schedules.length > 0 && childrenCount ? <MonthlyPrices prices={prices} /> : null}
  </Accordion>
);
