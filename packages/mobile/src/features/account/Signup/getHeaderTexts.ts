/*
 * Picks the title and subtitle of the sign-up screens from the customer's situation. `getTitle`
 * yields only the last part of a translation key, which `getHeaderTexts` appends to `.titles.`.
 */
import { translate } from '@tolvik/common/texts/translate';

const t = translate('screens.signup');

type Situation = {
  /** The customer comes from a social login. */
  isAuthorized?: boolean;
  showIdentityFields?: boolean;
  isRecurringChildcare: boolean;
  /** Route parameter: "booking_tunnel" during a booking. */
  context?: string;
};

const getTitle = ({ isAuthorized, showIdentityFields, isRecurringChildcare, context }: Situation) => {
  // A social login outranks the context, so being in a booking does not change its title.
  if (isAuthorized)
    return showIdentityFields ? 'oauth_information_to_check_and_complete' : 'oauth_information_to_complete';
  if (context !== 'booking_tunnel') return 'main';
  return isRecurringChildcare ? 'childcare' : 'booking_tunnel';
};

export const getHeaderTexts = (situation: Situation) => ({
  title: t(`.titles.${getTitle(situation)}`),
  text: situation.isRecurringChildcare && !situation.isAuthorized ? t('.subtitle_childcare') : undefined,
});
