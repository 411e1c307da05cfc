import { getCurrentCountry } from '@tolvik/common/country';
import { formatPrice } from '@tolvik/common/format/prices';
import { MEMBERSHIP_PROFITABLE_PRICE } from '@tolvik/common/pricing/clubPrices';
import type { WellnessPrices } from '@tolvik/common/pricing/types';
import { translate } from '@tolvik/common/texts/translate';
import { StyleSheet } from 'react-native';
import { AdvantageCards } from '@/features/membership/club/AdvantageCards';
import { ClubLogo } from '@/features/membership/club/ClubLogo';
import { Title } from '@/ui/typography/Title';
import { MembershipFaq } from './MembershipFaq';
import { PaywallSheet } from './PaywallSheet';
import type { PaywallActions } from './usePaywallActions';

const t = translate('modals.membership_paywall.title');

const styles = StyleSheet.create({ title: { marginVertical: 20 } });

const getTitle = ({ membership }: WellnessPrices) =>
  membership.reduction
    ? t('.with_membership_reduction', { reduction: formatPrice(membership.reduction) })
    : t('.without_membership_reduction', {
        price: formatPrice(MEMBERSHIP_PROFITABLE_PRICE[getCurrentCountry()], { precision: 0 }),
      });

type WellnessMembershipPaywallProps = {
  universeReference: string;
  prices: WellnessPrices;
  actions: PaywallActions;
};

export const WellnessMembershipPaywall = ({
  universeReference,
  prices,
  actions,
}: WellnessMembershipPaywallProps) => (
  <PaywallSheet
    actions={actions}
    hasButtons
    header={
      <>
        <ClubLogo kind="join" />
        <Title.LG centered role="heading" style={styles.title}>
          {getTitle(prices)}
        </Title.LG>
        <AdvantageCards />
      </>
    }
  >
    <MembershipFaq universeReference={universeReference} />
  </PaywallSheet>
);
