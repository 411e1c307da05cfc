import { getCurrentCountry } from '@tolvik/common/country';
import { buildConfig } from './buildConfig';
import { TOLVIK_HOMEPAGE_LINK } from './links';

/** What our texts call {{supportEmail}}, {{childcareManager}} and %{website}, on whatever screen they stand. */
export const getSharedTextValues = () => ({
  supportEmail: buildConfig.SUPPORT_EMAIL,
  childcareManager: buildConfig.CHILDCARE_MANAGER,
  website: TOLVIK_HOMEPAGE_LINK[getCurrentCountry()].replace(/^https?:\/\//, ''),
});
