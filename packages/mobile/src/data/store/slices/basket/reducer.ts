import type { BasketState } from '@tolvik/common/basket/basketState';
import { INITIAL_BASKET } from '@tolvik/common/basket/initialBasket';
import { exporter } from '../../conventions/exporter';
import { choices } from './handlers/choices';
import { creation } from './handlers/creation';
import { modificationStart } from './handlers/modificationStart';
import { timeSlots } from './handlers/timeSlots';

export type WithBasket = { basket: BasketState };

export const initialState = INITIAL_BASKET;

export const reducer = exporter(initialState, {
  ...choices,
  ...timeSlots,
  ...creation,
  ...modificationStart,
});
