import { buildConfig } from './buildConfig';

const { TOLVIK_FR_WEB_URL, TOLVIK_GB_WEB_URL, HELP_CENTER_URL } = buildConfig;

export const TOLVIK_HOMEPAGE_LINK = { FR: TOLVIK_FR_WEB_URL, GB: TOLVIK_GB_WEB_URL };

export const SPONSORSHIP = `${TOLVIK_FR_WEB_URL}/espace-client/parrainage`;
export const PRO_CHILDCARE_INSCRIPTION_LINK = `${TOLVIK_FR_WEB_URL}/pro/inscription-nounou`;
export const CLEANING_CHARTER_LINK = `${TOLVIK_FR_WEB_URL}/mag/charte-menage/`;

export const INSTANT_TAX_CREDIT_INTERCOM_LINK = `${HELP_CENTER_URL}/fr/articles/6049905-avance-immediate-de-credit-d-impot-fonctionnement-global`;
export const INSTANT_TAX_CREDIT_HELP_ACTIVATE_LINK = `${HELP_CENTER_URL}/fr/articles/6138919-avance-immediate-de-credit-d-impot-finaliser-l-activation-du-compte-aupres-de-l-urssaf`;

export const INSTANT_TAX_CREDIT_EXT_INFO_LINK = 'https://www.impots.gouv.fr/particulier/emploi-domicile';
export const INSTANT_TAX_CREDIT_ACCOUNT_ACTIVATION_LINK =
  'https://www.particulier.urssaf.fr/#/lien-activation-compte';
export const ALLOWANCE_CAF =
  'http://www.caf.fr/allocataires/droits-et-prestations/s-informer-sur-les-aides/petite-enfance/le-complement-de-libre-choix-du-mode-de-garde';
