import { getCurrentCountry } from '@tolvik/common/country';
import { buildConfig } from './buildConfig';
import { TOLVIK_HOMEPAGE_LINK } from './links';

/** The values of {{supportEmail}}, {{childcareManager}} and %{website} in the texts of all screens. */
export const sharedTextValues = {
  supportEmail: buildConfig.SUPPORT_EMAIL,
  childcareManager: buildConfig.CHILDCARE_MANAGER,
  /** Read for each text: signing in can change the country. */
  get website() {
    return TOLVIK_HOMEPAGE_LINK[getCurrentCountry()].replace(/^https?:\/\//, '');
  },
};
