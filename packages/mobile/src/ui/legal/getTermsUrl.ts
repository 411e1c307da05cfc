import type { UniverseReference } from '@tolvik/common/catalogue/references';
import { isCleaningReference, isWellnessReference } from '@tolvik/common/catalogue/universes';
import type { Config } from '@tolvik/common/config';

export type LegalRoutes = Partial<Config['routes']>;

/** Wellness and cleaning have their own terms, if the server's configuration contains them. */
export const getTermsUrl = (universe?: UniverseReference | null, routes: LegalRoutes = {}) => {
  const ownTerms =
    (isWellnessReference(universe) && routes.terms_of_service_wellness) ||
    (isCleaningReference(universe) && routes.terms_of_service_care);
  return ownTerms || routes.terms_of_service;
};
