import { translate } from '@tolvik/common/texts/translate';
import type { Membership } from '@tolvik/common/user';
import { ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useGetBillingPortalQuery } from '@/data/queries/memberships';
import { Alert } from '@/ui/alerts/Alert';
import { Faq } from '@/ui/cards/Faq';
import { WithSeparators } from '@/ui/cards/WithSeparators';
import { ScreenLoader } from '@/ui/layout/ScreenLoader';
import { BillingPortalRow } from './BillingPortalRow';
import { CancelSubscription } from './CancelSubscription';
import { getMembershipQuestions } from './getMembershipQuestions';
import { MemberHeader } from './MemberHeader';

const t = translate('screens.membership_management');

const LOADED_TEST_ID = 'membership-billing-portal-loaded';

const styles = StyleSheet.create({
  error: { margin: 20 },
  questions: { marginTop: 30, marginHorizontal: 20, marginBottom: 20 },
});

/** Only a paid membership can be cancelled here. A free membership ends with the regular cleaning. */
export function MemberScreen({ membership }: { membership: Membership }) {
  const { bottom } = useSafeAreaInsets();
  const { public_id: publicId, origin } = membership;
  const isPaid = origin === 'paid';
  const hasPortal = isPaid && membership.has_subscription_id === true;
  const { billingPortal, billingPortalError } = useGetBillingPortalQuery({
    publicId,
    enabled: hasPortal,
  });

  if (billingPortalError)
    return <Alert type="error" content={billingPortalError} testID={LOADED_TEST_ID} style={styles.error} />;
  if (hasPortal && !billingPortal) return <ScreenLoader />;

  return (
    <ScrollView testID={LOADED_TEST_ID} contentContainerStyle={{ paddingBottom: bottom }}>
      <WithSeparators thickness={5}>
        <MemberHeader membership={membership} />
        {hasPortal ? <BillingPortalRow url={billingPortal?.url} /> : null}
        {isPaid && !hasPortal ? <CancelSubscription publicId={publicId} /> : null}
        <Faq title={t('.faq.title')} questions={getMembershipQuestions(origin)} style={styles.questions} />
      </WithSeparators>
    </ScrollView>
  );
}
