/** Messages that the tax credit pages send to the app. */
export const OPT_IN = 'instant_tax_credit_opt_in';
export const OPT_OUT = 'instant_tax_credit_opt_out';
export const OPEN_GOVERNMENT_INFO = 'instant_tax_credit_government_info';
export const OPEN_URSSAF_ACCOUNT_ACTIVATION = 'instant_tax_credit_urssaf_account_activation';
