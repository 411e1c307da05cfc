import type { ComboPrice } from './pricing/types';

/** The remote configuration of the app, sent by the server. */
export type Config = {
  routes: {
    cleaning_charter: string;
    cleaning_guide_pdf: string;
    customer_area: string;
    terms_of_service: string;
    terms_of_service_wellness: string;
    terms_of_service_care: string;
    privacy_policy: string;
  };
  customer: {
    version: { minimum: string; strict: boolean; message: string };
    order_cancellable_without_fees_hours: number;
    potentials_creation?: { disabled_universes?: string[]; title?: string; message?: string };
  };
  cloudimage_token: string;
  default_pro_profile_picture: { man: string; woman: string; dont_care: string };
  prestations_combo_prices: ComboPrice[] | null;
  prestations_member_combo_prices: ComboPrice[] | null;
};
