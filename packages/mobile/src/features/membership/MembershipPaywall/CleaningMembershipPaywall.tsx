import { formatMembershipPrice } from '@tolvik/common/pricing/formatMembershipPrice';
import type { CleaningPrices } from '@tolvik/common/pricing/types';
import { StyleSheet, View } from 'react-native';
import { hasMembership } from '@/data/session/membership';
import { getBasketDuration, isRecurringCleaningSelector } from '@/data/store/slices/basket/selectors/fields';
import { getCurrentUser } from '@/data/store/slices/users/selectors';
import { useAppSelector } from '@/data/store/store';
import { AdvantageCards } from '@/features/membership/club/AdvantageCards';
import { ClubLogo } from '@/features/membership/club/ClubLogo';
import { Text } from '@/ui/typography/Text';
import { Title } from '@/ui/typography/Title';
import { getCleaningSubtitle, getCleaningTitle } from './cleaningPaywallTexts';
import { MembershipFaq } from './MembershipFaq';
import { PaywallSheet } from './PaywallSheet';
import type { PaywallActions } from './usePaywallActions';

const styles = StyleSheet.create({
  price: { marginTop: 20 },
  title: { marginTop: 10 },
  subtitle: { marginTop: 10 },
  advantages: { width: '100%', marginTop: 30 },
});

type CleaningMembershipPaywallProps = { prices: CleaningPrices; actions: PaywallActions };

/** The club is free with a regular cleaning, but not with a one-off cleaning. */
export function CleaningMembershipPaywall({ prices, actions }: CleaningMembershipPaywallProps) {
  const user = useAppSelector(getCurrentUser);
  const duration = useAppSelector(getBasketDuration);
  const isRecurringCleaning = useAppSelector(isRecurringCleaningSelector);
  const isFree = isRecurringCleaning || hasMembership(user);
  const subtitle = getCleaningSubtitle({ user, isRecurringCleaning });

  return (
    <PaywallSheet
      actions={actions}
      hasButtons={!isFree}
      header={
        <>
          <ClubLogo kind={isFree ? 'member' : 'join'} />
          {isFree ? (
            <Text.LG strikedOut style={styles.price}>
              {formatMembershipPrice()}
            </Text.LG>
          ) : null}
          <Title.LG centered role="heading" style={styles.title}>
            {getCleaningTitle({ isFree, prices, duration })}
          </Title.LG>
          {subtitle ? (
            <Text.SMMedium centered style={styles.subtitle}>
              {subtitle}
            </Text.SMMedium>
          ) : null}
          <View style={styles.advantages}>
            <AdvantageCards />
          </View>
        </>
      }
    >
      <MembershipFaq universeReference="cleaning" isSpotCleaning={!isRecurringCleaning} user={user} />
    </PaywallSheet>
  );
}
