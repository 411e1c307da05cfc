import { type Salutation, translate } from '../texts/translate';

const t = translate('base');

export const formatSalutation = (salutation: Salutation) =>
  translate('salutations')(salutation === 'Mme' ? '.woman' : '.man');

type Separator = 'and' | 'or' | 'plus';

/** "Anna, Bob et Carl" */
export const formatStringListWithSeparator = (
  texts?: readonly string[] | null,
  { separator = 'and' }: { separator?: Separator } = {},
) => {
  const last = texts?.at(-1) ?? '';
  const others = texts?.slice(0, -1) ?? [];
  if (others.length === 0) return last;
  return `${others.join(', ')} ${separator === 'plus' ? '+' : t(`.${separator}`).trim()} ${last}`;
};
