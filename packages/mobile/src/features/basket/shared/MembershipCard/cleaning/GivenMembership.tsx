import type { Translate } from '@tolvik/common/texts/translate';
import { MoreInfoLink } from '../MoreInfoLink';
import { Emphasis, MembershipCardTextContainer } from '../pieces';
import type { ClubSentenceProps } from './clubSentence';

type GivenMembershipProps = Pick<
  ClubSentenceProps,
  'prestation' | 'pricePerMonth' | 'mode' | 'getMoreInfoPress'
> & { texts: Translate };

/** The club comes free with a regular cleaning. */
export const GivenMembership = ({ texts, prestation, pricePerMonth, ...link }: GivenMembershipProps) => (
  <MembershipCardTextContainer>
    {texts('.recurring_cleaning.text_1', { prestation })}
    <Emphasis>{texts('.recurring_cleaning.text_2')}</Emphasis>
    {texts('.recurring_cleaning.text_3')}
    <MoreInfoLink {...link} />
    {texts('.recurring_cleaning.text_4', { pricePerMonth })}
  </MembershipCardTextContainer>
);
