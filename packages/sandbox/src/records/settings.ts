import type { Config } from '@tolvik/common/config';
import { sandboxUrl } from '../http/text.ts';
import { COMBOS, MEMBER_COMBOS } from './catalogue/combos.ts';

/** The remote configuration that the app fetches at each start. Tests can change the copy in their sandbox. */
export const createSettings = (): Config => ({
  routes: {
    cleaning_charter: sandboxUrl('/pages/cleaning-charter'),
    cleaning_guide_pdf: sandboxUrl('/pages/cleaning-guide.pdf'),
    customer_area: sandboxUrl('/customer-area'),
    terms_of_service: sandboxUrl('/pages/terms'),
    terms_of_service_wellness: sandboxUrl('/pages/terms-wellness'),
    terms_of_service_care: sandboxUrl('/pages/terms-care'),
    privacy_policy: sandboxUrl('/pages/privacy'),
  },
  customer: {
    version: { minimum: '1.0.0', strict: false, message: '' },
    order_cancellable_without_fees_hours: 24,
    potentials_creation: { disabled_universes: [], title: '', message: '' },
  },
  cloudimage_token: 'pictures',
  default_pro_profile_picture: {
    man: sandboxUrl('/pictures/pros/man.png'),
    woman: sandboxUrl('/pictures/pros/woman.png'),
    dont_care: sandboxUrl('/pictures/pros/dont_care.png'),
  },
  prestations_combo_prices: structuredClone(COMBOS),
  prestations_member_combo_prices: structuredClone(MEMBER_COMBOS),
});
