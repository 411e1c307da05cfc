import type { BasketMode } from '@tolvik/common/basket/basketModes';
import { type Translate, translate } from '@tolvik/common/texts/translate';
import { Emphasis, MembershipCardTextContainer } from '../cardParts';
import { MembershipOffer, MoreInfoLink } from '../MembershipOffer';
import { MemberSaving } from './MemberSaving';

const SCOPE = 'basket.membership.card.recurring';
const paid = translate(`${SCOPE}.has_paid_membership`);
const recurrent = translate(`${SCOPE}.has_recurrent_membership`);
const notYet = translate(`${SCOPE}.no_membership_yet`);
const subscribed = translate(`${SCOPE}.no_membership_yet.spot_cleaning.subscribed`);
const notSubscribed = translate(`${SCOPE}.no_membership_yet.spot_cleaning.not_subscribed`);

/** Values that the texts about the club contain. */
export type ClubSentenceProps = {
  /** The title in lower case, for use within a sentence. */
  prestation: string;
  isRecurring: boolean;
  saving: string;
  pricePerMonth: string;
  mode: BasketMode;
  getMoreInfoPress: () => void;
};

type FreeMembershipProps = Omit<ClubSentenceProps, 'isRecurring' | 'saving'> & {
  texts: Translate<`${typeof SCOPE}.${'no_membership_yet' | 'has_recurrent_membership'}`>;
};

/** The membership is free with a regular cleaning. */
const FreeMembership = ({ texts, prestation, pricePerMonth, ...link }: FreeMembershipProps) => (
  <MembershipCardTextContainer>
    {texts('.recurring_cleaning.text_1', { prestation })}
    <Emphasis>{texts('.recurring_cleaning.text_2')}</Emphasis>
    {texts('.recurring_cleaning.text_3')}
    <MoreInfoLink {...link} />
    {texts('.recurring_cleaning.text_4', { pricePerMonth })}
  </MembershipCardTextContainer>
);

export const RecurrentMembership = ({ isRecurring, saving, ...sentence }: ClubSentenceProps) =>
  isRecurring ? (
    <FreeMembership texts={recurrent} {...sentence} />
  ) : (
    <MemberSaving texts={recurrent} prestation={sentence.prestation} saving={saving} />
  );

/** For customers who pay for their membership. With a regular cleaning it becomes free. */
export const PaidMembership = ({
  prestation,
  isRecurring,
  saving,
  pricePerMonth,
  ...link
}: ClubSentenceProps) =>
  isRecurring ? (
    <MembershipCardTextContainer>
      {paid('.recurring_cleaning.text_1', { prestation })}
      <MoreInfoLink {...link} />
      {paid('.recurring_cleaning.text_2')}
      <Emphasis>{paid('.recurring_cleaning.text_3')}</Emphasis>
      {paid('.recurring_cleaning.text_4', { pricePerMonth })}
    </MembershipCardTextContainer>
  ) : (
    <MemberSaving texts={paid} prestation={prestation} saving={saving} />
  );

export const NoMembershipYet = ({
  isRecurring,
  isMembershipRequested,
  saving,
  mode,
  getMoreInfoPress,
  ...sentence
}: ClubSentenceProps & { isMembershipRequested: boolean }) =>
  isRecurring ? (
    <FreeMembership texts={notYet} mode={mode} getMoreInfoPress={getMoreInfoPress} {...sentence} />
  ) : (
    <MembershipOffer
      texts={isMembershipRequested ? subscribed : notSubscribed}
      saving={saving}
      isRequested={isMembershipRequested}
      mode={mode}
      getMoreInfoPress={getMoreInfoPress}
    />
  );
