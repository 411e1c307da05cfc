import type { BasketState } from '@tolvik/common/basket/basketState';
import { getDefaultGenderByUniverse } from '@tolvik/common/pros/defaultGender';
import { getPreferredGender } from '@tolvik/common/pros/preferredGender';
import { PRO_CHOICE_SOURCES } from '@tolvik/common/pros/references';
import type { ProAccount, ProChoice } from '@tolvik/common/pros/types';
import { useMemo } from 'react';
import { actions } from '@/data/store/actions';
import { useAppDispatch, useAppSelector } from '@/data/store/store';
import { excludePro, getProsToShow, removeWantedPros, togglePro } from './previousProChoices';

const SKIP_CARD_POSITION = 2;

/** The gender of the pro in the texts: what the customer prefers, or else the default of the universe. */
const getGender = ({ proGender, universe }: Pick<BasketState, 'proGender' | 'universe'>) =>
  getPreferredGender(proGender) ?? getDefaultGenderByUniverse(universe);

export const usePreviousPros = () => {
  const dispatch = useAppDispatch();
  const basket = useAppSelector((state) => state.basket);
  const pros = useAppSelector(({ proAccounts }) => proAccounts.previousPros.all);
  const prosToShow = getProsToShow(pros, basket.proChoices);

  const choiceCallbacks = useMemo(() => {
    // Reads the current state: a second quick tap may come before the re-render.
    const change = (changed: (choices: ProChoice[]) => ProChoice[]) =>
      dispatch((_, getState) =>
        dispatch(actions.basket.setBasketAttributeValue('proChoices', changed(getState().basket.proChoices))),
      );
    return {
      toggle: (pro: ProAccount) => change((choices) => togglePro(choices, pro)),
      hide: (pro: ProAccount) => change((choices) => excludePro(choices, pro)),
      skip: () => change(removeWantedPros),
    };
  }, [dispatch]);

  return {
    ...choiceCallbacks,
    prosToShow,
    proChoices: basket.proChoices,
    universe: basket.universe,
    gender: getGender(basket),
    skipCardPosition: Math.min(prosToShow.length, SKIP_CARD_POSITION),
    /** Stores the pros that the customer could choose from. The booking request sends them to the marketplace. */
    confirm: () =>
      dispatch(
        actions.basket.setBasketAttributeValue(
          'prosSelection',
          pros.map(({ public_id }) => ({ public_id, source: PRO_CHOICE_SOURCES.PREVIOUS_PRO })),
        ),
      ),
  };
};
