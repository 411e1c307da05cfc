import { translate } from '@tolvik/common/texts/translate';
import { getLabelProps } from '@/ui/typography/getLabelProps';

const t = translate('components.struck_out_text');

/** For a text with both prices: screen readers don't say which one is struck out. */
export const getPriceLabelProps = (current: string, previous: string) =>
  getLabelProps(t('.instead_of', { current, previous }));
