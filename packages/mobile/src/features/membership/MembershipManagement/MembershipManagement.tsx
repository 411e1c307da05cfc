import { useIsFocused } from '@react-navigation/native';
import { translate } from '@tolvik/common/texts/translate';
import type { Membership } from '@tolvik/common/user';
import { useEffect } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useGetBillingPortalQuery } from '@/data/queries/memberships';
import { getCurrentUser } from '@/data/store/slices/users/selectors';
import { useAppSelector } from '@/data/store/store';
import { openWebPage } from '@/integrations/browser/openAddress';
import { useMainStackNavigation } from '@/navigation/hooks';
import { resetNavigationToAccountScreen } from '@/navigation/resets';
import { Alert } from '@/ui/alerts/Alert';
import { Faq } from '@/ui/cards/Faq';
import { WithSeparators } from '@/ui/cards/Separator';
import { translateQuestions } from '@/ui/cards/translateQuestions';
import { ScreenLoader } from '@/ui/layout/ScreenLoader';
import { CancelSubscription } from './CancelSubscription';
import { MemberHeader } from './MemberHeader';
import { SubscriptionRow, useTrackMembershipManagement } from './SubscriptionRow';

const t = translate('screens.membership_management');

const LOADED_TEST_ID = 'membership-billing-portal-loaded';

const QUESTIONS = {
  paid: ['what_is_tolvik_club', 'when_monthly_payment', 'how_cancel_tolvik_club'],
  recurrent: ['what_is_tolvik_club', 'what_happens_on_cancel'],
} as const;

const styles = StyleSheet.create({
  error: { margin: 20 },
  questions: { marginTop: 30, marginHorizontal: 20, marginBottom: 20 },
});

/** Only a paid membership can be cancelled here. A free membership ends with the regular cleaning. */
function MemberScreen({ membership }: { membership: Membership }) {
  const { bottom } = useSafeAreaInsets();
  const track = useTrackMembershipManagement();
  const { public_id: publicId, origin } = membership;
  const isPaid = origin === 'paid';
  const hasPortal = isPaid && membership.has_subscription_id === true;
  const { billingPortal, billingPortalError } = useGetBillingPortalQuery({ publicId, enabled: hasPortal });
  const openPortal = () => {
    openWebPage(billingPortal?.url);
    track('ManageMembershipLinkClick');
  };

  if (billingPortalError)
    return <Alert type="error" content={billingPortalError} testID={LOADED_TEST_ID} style={styles.error} />;
  if (hasPortal && !billingPortal) return <ScreenLoader />;

  return (
    <ScrollView testID={LOADED_TEST_ID} contentContainerStyle={{ paddingBottom: bottom }}>
      <WithSeparators thickness={5}>
        <MemberHeader membership={membership} />
        {hasPortal ? (
          <SubscriptionRow label={t('.buttons.manage_subscription')} onPress={openPortal} />
        ) : null}
        {isPaid && !hasPortal ? <CancelSubscription publicId={publicId} /> : null}
        <Faq
          title={t('.faq.title')}
          questions={translateQuestions(translate('screens.membership_management.faq'), QUESTIONS[origin])}
          style={styles.questions}
        />
      </WithSeparators>
    </ScrollView>
  );
}

/**
 * Goes back to the account tab if the membership ends while this screen is open, for instance in the billing portal.
 * Waits for the focus, so as not to close a booking that a push notification has opened on top.
 */
export function MembershipManagement() {
  const navigation = useMainStackNavigation();
  const user = useAppSelector(getCurrentUser);
  const membership = user?.membership;
  const hasEnded = Boolean(user) && !membership;
  const isFocused = useIsFocused();

  useEffect(() => {
    if (hasEnded && isFocused)
      navigation.dispatch(resetNavigationToAccountScreen({ isMembershipDeleted: true }));
  }, [hasEnded, isFocused, navigation]);

  return membership ? <MemberScreen membership={membership} /> : null;
}
