/*
 * Tells a family that it gets no allowance, with a text chosen by the age of the youngest child,
 * which may be undefined.
 */
import { getAllowanceMessage } from '@tolvik/common/childcare/allowance';
import type { YoungestChildAge } from '@tolvik/common/childcare/types';
import { translate } from '@tolvik/common/texts/translate';
import { DescriptionHeader } from '@/ui/layout/DescriptionHeader';

const t = translate('screens.childcare_allowance');

export const NoAllowanceMessage = ({ youngestChildAge }: { youngestChildAge?: YoungestChildAge }) => (
  <DescriptionHeader title={t('.titles.no_allowance')} text={t(getAllowanceMessage(youngestChildAge))} />
);
