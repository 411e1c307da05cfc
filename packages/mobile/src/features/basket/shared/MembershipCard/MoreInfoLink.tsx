import type { BasketMode } from '@tolvik/common/basket/basketModes';
import { translate } from '@tolvik/common/texts/translate';
import { InlineButton } from '@/ui/buttons/InlineButton';

const t = translate('basket.membership.card.more_info_link');

type MoreInfoLinkProps = {
  getMoreInfoPress: () => void;
  mode: BasketMode;
  /** Shows "the Tolvik Club" instead of "Tolvik Club". */
  withTheWord?: boolean;
};

/** The name of the club; in a new booking, a link to the membership paywall. */
export function MoreInfoLink({ getMoreInfoPress, mode, withTheWord = false }: MoreInfoLinkProps) {
  const name = t(withTheWord ? '.the_tolvik_club' : '.tolvik_club');
  if (mode !== 'creation') return name;
  return (
    <InlineButton size="sm" onPress={getMoreInfoPress}>
      {name}
    </InlineButton>
  );
}
