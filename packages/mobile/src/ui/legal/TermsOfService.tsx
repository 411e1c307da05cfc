import type { UniverseReference } from '@tolvik/common/catalogue/references';
import { isCleaningReference, isWellnessReference } from '@tolvik/common/catalogue/universes';
import type { Config } from '@tolvik/common/config';
import { isCountryFR } from '@tolvik/common/country';
import { translate } from '@tolvik/common/texts/translate';
import type { StyleProp, TextStyle } from 'react-native';
import { openWebPage } from '@/integrations/browser/openAddress';
import { InlineButton } from '@/ui/buttons/InlineButton';
import { Text } from '@/ui/typography/Text';

type LegalRoutes = Partial<Config['routes']>;

/** Wellness and cleaning have their own terms, if the server's configuration contains them. */
export const getTermsUrl = (universe?: UniverseReference | null, routes: LegalRoutes = {}) => {
  const ownTerms =
    (isWellnessReference(universe) && routes.terms_of_service_wellness) ||
    (isCleaningReference(universe) && routes.terms_of_service_care);
  return ownTerms || routes.terms_of_service;
};

const t = translate('components.terms_of_service');

type TermsOfServiceProps = {
  /** What the customer is about to do. */
  context: 'payment' | 'signup';
  routes?: LegalRoutes;
  universe?: UniverseReference | null;
  style?: StyleProp<TextStyle>;
};

const DocumentLink = ({ title, url }: { title: string; url?: string }) => (
  <InlineButton size="sm" onPress={() => openWebPage(url)}>
    {title}
  </InlineButton>
);

/** Lists the documents that the customer accepts by pressing the button below. */
export const TermsOfService = ({ context, routes, universe, style }: TermsOfServiceProps) => (
  <Text.SM style={style}>
    {t(`.${context}.accept`)}{' '}
    <DocumentLink title={t('base.terms_of_service')} url={getTermsUrl(universe, routes)} />
    {context === 'signup' ? (
      <>
        {` ${t('.signup.and')} `}
        <DocumentLink title={t('base.privacy_policy')} url={routes?.privacy_policy} />.
      </>
    ) : null}
    {context === 'payment' && isCountryFR()
      ? ` ${t('.payment.waive_withdrawal')} ${t('.payment.cancel_24h')}`
      : null}
  </Text.SM>
);
