import { formatPrice } from '@tolvik/common/format/prices';
import { getFormattedProJobDescription } from '@tolvik/common/pros/jobDescription';
import type { ShareablePro } from '@tolvik/common/pros/types';
import { translate } from '@tolvik/common/texts/translate';
import type { User } from '@/data/session/user';

const t = translate('screens.sponsorship.modal');

/** Discount on a friend's first order, in cents. */
const SPONSHORSHIP_AMOUNT = 500;

type Sponsor = Pick<User, 'sponsorship'>;

export const getSponsorshipAmount = () => formatPrice(SPONSHORSHIP_AMOUNT, { precision: 0 });

const getReward = ({ sponsorship }: Sponsor) => ({
  code: sponsorship?.code ?? '',
  sponsorshipAmount: getSponsorshipAmount(),
});

/** Invites a friend to the marketplace. */
export const getInvitation = (sponsor: Sponsor) => t('.tolvik_share', getReward(sponsor));

/** Invites a friend to book a pro whom the customer knows. */
export const getRecommendation = (sponsor: Sponsor, pro: ShareablePro) =>
  t('.pro_share', {
    ...getReward(sponsor),
    firstName: pro.first_name,
    jobs: pro.universes
      .map((universe) => getFormattedProJobDescription({ universe, proGender: pro.gender }))
      .join(', '),
    url: pro.profile_url,
  });
