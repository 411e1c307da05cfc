import type { Translate } from '@tolvik/common/texts/translate';
import { Emphasis, MembershipCardTextContainer } from '../cardParts';
import { MoreInfoLink } from '../MoreInfoLink';
import type { ClubSentenceProps } from './clubSentenceProps';

type FreeMembershipProps = Pick<
  ClubSentenceProps,
  'prestation' | 'pricePerMonth' | 'mode' | 'getMoreInfoPress'
> & {
  texts: Translate<`basket.membership.card.recurring.${'no_membership_yet' | 'has_recurrent_membership'}`>;
};

/** The membership is free with a regular cleaning. */
export const FreeMembership = ({ texts, prestation, pricePerMonth, ...link }: FreeMembershipProps) => (
  <MembershipCardTextContainer>
    {texts('.recurring_cleaning.text_1', { prestation })}
    <Emphasis>{texts('.recurring_cleaning.text_2')}</Emphasis>
    {texts('.recurring_cleaning.text_3')}
    <MoreInfoLink {...link} />
    {texts('.recurring_cleaning.text_4', { pricePerMonth })}
  </MembershipCardTextContainer>
);
