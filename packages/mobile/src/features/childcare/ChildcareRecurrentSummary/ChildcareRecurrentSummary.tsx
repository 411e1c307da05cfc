/*
 * Summarises a recurring childcare request and offers to book, launch the research or go home. The
 * outer component hides the back button, `CreatedRequest` reads the created potential from the
 * basket, and `RequestSummary` renders once there is one. The actions come from
 * `useSummaryActions`, and the appointment card and the reassurance card share the same booking
 * action.
 */
import type { PotentialRecord } from '@tolvik/common/bookings/types';
import { translate } from '@tolvik/common/texts/translate';
import { useLayoutEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/data/store/store';
import { Basket } from '@/features/basket/shared/Basket/Basket';
import { FreezeAfterSubmit } from '@/features/funnel/shared/FreezeAfterSubmit';
import { useIgnoreBackButton } from '@/navigation/backButton';
import { useMainStackNavigation } from '@/navigation/hooks';
import { Button } from '@/ui/buttons/Button';
import { Card } from '@/ui/cards/Card';
import { ScreenLayout } from '@/ui/layout/ScreenLayout';
import { colors } from '@/ui/tokens/colors';
import { Text } from '@/ui/typography/Text';
import { Title } from '@/ui/typography/Title';
import { ChildcareRecurringAppointmentCard } from './ChildcareRecurringAppointmentCard';
import { useSummaryActions } from './useSummaryActions';

const t = translate('screens.summary.childcare');

/**
 * The layout is told to have no margin, so the blocks styled here set their own horizontal 20.
 */
const styles = StyleSheet.create({
  card: { marginHorizontal: 20, marginBottom: 20, padding: 20, alignItems: 'center' },
  button: { marginTop: 20 },
  basket: { paddingVertical: 15, paddingHorizontal: 20, marginBottom: 15 },
});

const ChildcareRecurringReassuranceCard = ({
  onBookingButtonClick,
}: {
  onBookingButtonClick: () => void;
}) => (
  <Card color={colors.cream100} style={styles.card}>
    <Title.XL color={colors.primary100}>{t('.success_percentage')}</Title.XL>
    <Text centered>{t('.reassurance_text')}</Text>
    <Button onPress={onBookingButtonClick} style={styles.button}>
      {t('.book')}
    </Button>
  </Card>
);

/**
 * Takes a potential that exists, because `useSummaryActions` needs one and hooks can't be called
 * conditionally. The check therefore lives in `CreatedRequest`.
 */
function RequestSummary({ potential }: { potential: PotentialRecord }) {
  // Complements the `hideBackButton` parameter set by the outer component, which concerns the
  // visible button.
  useIgnoreBackButton();
  const { user, bookRecurringChildcareAppointment, launchRecurringChildcareResearch, goHome } =
    useSummaryActions(potential);
  return (
    <ScreenLayout
      title={t('.title')}
      hasMargin={false}
      footer={
        <Button size="lg" variant="secondary" hasFullWidth onPress={goHome}>
          {t('.back_button')}
        </Button>
      }
    >
      <ChildcareRecurringAppointmentCard
        onBookingButtonClick={bookRecurringChildcareAppointment}
        onLaunchResearchClick={launchRecurringChildcareResearch}
        potentialPublicId={potential.public_id}
        user={user}
      />
      <View style={styles.basket}>
        <Basket />
      </View>
      <ChildcareRecurringReassuranceCard onBookingButtonClick={bookRecurringChildcareAppointment} />
    </ScreenLayout>
  );
}

function CreatedRequest() {
  // Without a result nothing is rendered, so `RequestSummary` can rely on `public_id`.
  const potential = useAppSelector(({ basket }) => basket.potentialCreation.result);
  return potential ? <RequestSummary potential={potential} /> : null;
}

/** Shown after the request was sent, so the customer can't go back to the previous steps. */
export function ChildcareRecurrentSummary() {
  const navigation = useMainStackNavigation();
  // A layout effect runs before the screen is painted, earlier than a plain effect would, so the
  // back button has less chance to appear first.
  useLayoutEffect(() => navigation.setParams({ hideBackButton: true }), [navigation]);
  return (
    <FreezeAfterSubmit>
      <CreatedRequest />
    </FreezeAfterSubmit>
  );
}
