import type { MainStackRouteName } from './params';

/** The routes that open as dialogs: the previous screen stays visible behind them. */
export const MODAL_ROUTES = [
  'AddCreditCardModal',
  'DeleteCreditCardModal',
  'GoodConductModal',
  'ProGenderModal',
  'PromoCodeModal',
] as const satisfies MainStackRouteName[];

const modalRoutes = new Set<string>(MODAL_ROUTES);

export const isModalRoute = (routeName: string) => modalRoutes.has(routeName);
