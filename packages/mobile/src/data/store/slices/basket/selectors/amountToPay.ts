import { getTotalPriceToPay } from '@tolvik/common/pricing/getTotalPriceToPay';
import { getCurrentConfig, type WithConfig } from '../../config';
import type { WithUsers } from '../../users/selectors';
import { hasOrWantsMembership } from './membership';
import { getBasketPrices } from './prices';
import type { WithCatalogue } from './universe';

/** What the customer pays for the basket, in cents. */
export const getAmountToPay = (state: WithCatalogue & WithUsers & WithConfig) =>
  getTotalPriceToPay({
    prices: getBasketPrices(state, getCurrentConfig(state)),
    hasMembership: hasOrWantsMembership(state),
  });
