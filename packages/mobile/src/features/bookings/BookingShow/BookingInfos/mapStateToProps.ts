/*
 * Picks configuration values and the current user from the store, with a default for each
 * configuration value that is absent.
 */
import type { Config } from '@tolvik/common/config';
import type { ComboPrice } from '@tolvik/common/pricing/types';
import { NO_PICTURES } from '@tolvik/common/pros/noPictures';
import { getCurrentConfig } from '@/data/store/slices/config';
import { getCurrentUser } from '@/data/store/slices/users/selectors';
import type { RootState } from '@/data/store/store';

/**
 * One shared array, because a new `[]` on each call would look like a changed prop to a shallow
 * comparison.
 */
const NO_COMBO_PRICES: ComboPrice[] = [];

/** The parts of the store that the screen needs. The server may omit parts of the configuration. */
export const mapStateToProps = (state: RootState) => {
  const config: Partial<Config> = getCurrentConfig(state) ?? {};
  // `??` replaces only null and undefined: a configured 0 hours stays 0.
  return {
    cloudImageToken: config.cloudimage_token ?? '',
    comboPrices: config.prestations_combo_prices ?? NO_COMBO_PRICES,
    membershipComboPrices: config.prestations_member_combo_prices ?? NO_COMBO_PRICES,
    defaultProProfilePicture: config.default_pro_profile_picture ?? NO_PICTURES,
    orderCancellableWithoutFeesHours: config.customer?.order_cancellable_without_fees_hours ?? 0,
    user: getCurrentUser(state),
  };
};
