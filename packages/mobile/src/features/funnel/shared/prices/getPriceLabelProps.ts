import { translate } from '@tolvik/common/texts/translate';
import { getLabelProps } from '@/ui/typography/getLabelProps';

const t = translate('components.struck_out_text');

/** For a text with both prices: screen readers can't tell the struck-out one. */
export const getPriceLabelProps = (current: string, previous: string) =>
  getLabelProps(t('.instead_of', { current, previous }));
