import { formatStringListWithSeparator } from '../format/words';

/** "Anna, Bob et Carl" */
export const formatProNames = (
  pros: readonly { first_name: string }[],
  options?: Parameters<typeof formatStringListWithSeparator>[1],
) =>
  formatStringListWithSeparator(
    pros.map(({ first_name }) => first_name),
    options,
  );
