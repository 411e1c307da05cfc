/** Pages of the customer area that set up the tax credit. The app opens "how it works", which links to the next page. */
const ROUTES = {
  root: '/',
  instant_tax_credit_how_it_works: '/credit-impot-instantane/comment-ca-marche',
  instant_tax_credit_user_address: '/credit-impot-instantane/mon-domicile',
  instant_tax_credit_user_bank_info: '/credit-impot-instantane/mes-infos-bancaires',
  instant_tax_credit_user_info: '/credit-impot-instantane/mes-coordonnees',
  instant_tax_credit_how_to_finalise: '/credit-impot-instantane/comment-finaliser',
};

export const route = (key: keyof typeof ROUTES) => ROUTES[key];
