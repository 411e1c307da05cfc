/*
 * Shows the user's sponsorship code and the discount, and opens the modal for sharing. The pros
 * are loaded by the screen itself, before the modal can be opened, and are handed to it together
 * with the error and `refetch`. The share button here only records the event and opens the modal;
 * the text is sent from a row inside it.
 */
import { translate } from '@tolvik/common/texts/translate';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useShareableProsQuery } from '@/data/queries/shareablePros';
import { getCurrentUser } from '@/data/store/slices/users/selectors';
import { useAppSelector } from '@/data/store/store';
import { sponsorCodeShared } from '@/integrations/messenger/messengerEvents';
import { gaTrackEvent } from '@/integrations/tracking/firebaseEvents';
import { Button } from '@/ui/buttons/Button';
import { Card } from '@/ui/cards/Card';
import { ScreenLoader } from '@/ui/layout/ScreenLoader';
import { useModalObject } from '@/ui/modals/useModalObject';
import { colors } from '@/ui/tokens/colors';
import { Text } from '@/ui/typography/Text';
import { Title } from '@/ui/typography/Title';
import { getSponsorshipAmount } from './invitations';
import { ShareModal } from './ShareModal';

const t = translate('screens.sponsorship');

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.background },
  content: { flexGrow: 1, justifyContent: 'space-between', paddingVertical: 10 },
  title: { marginHorizontal: 10 },
  explanation: { marginHorizontal: 45, marginBottom: 15 },
  block: { alignItems: 'center', marginBottom: 30 },
  card: {
    width: '75%',
    marginVertical: 30,
    paddingVertical: 30,
    gap: 10,
    borderWidth: 1,
    borderColor: colors.ink20,
  },
  label: { marginHorizontal: 30 },
  // Overlaps the bottom edge of the card.
  button: { position: 'absolute', bottom: 0 },
});

export function Sponsorship() {
  const user = useAppSelector(getCurrentUser);
  // A failed request does not block the screen: the code stays visible and the error goes to the
  // modal.
  const { data: pros, isLoading, error, refetch } = useShareableProsQuery();
  const shareModal = useModalObject();

  // The early returns come after the hooks, which must run in the same order on each render.
  // Without a user there is nothing to share, so nothing is drawn.
  if (!user) return null;
  if (isLoading) return <ScreenLoader />;

  const share = () => {
    gaTrackEvent('SponsorshipShare', { action: 'share' });
    sponsorCodeShared();
    shareModal.open();
  };
  // Read on each render rather than once at module level, because the amount depends on the
  // country, which can change after the launch.
  const sponsorshipAmount = getSponsorshipAmount();

  return (
    <SafeAreaView edges={['bottom']} style={styles.screen} testID="shareable-pros-loaded">
      <ShareModal
        isOpen={shareModal.isOpen}
        onClose={shareModal.close}
        user={user}
        pros={pros}
        refetch={refetch}
        fetchError={error}
      />
      <ScrollView contentContainerStyle={styles.content}>
        <Title.XL role="heading" centered style={styles.title}>
          {t('.title', { sponsorshipAmount })}
        </Title.XL>
        <SponsorshipCode code={user.sponsorship?.code} onShare={share} />
        <Text centered style={styles.explanation}>
          {t('.explanation', { sponsorshipAmount })}
        </Text>
      </ScrollView>
    </SafeAreaView>
  );
}

/**
 * Can be defined below its use, because `Sponsorship` reads it only when it renders, after the
 * module has loaded. A user without a code gets an empty title, and the button still works.
 */
const SponsorshipCode = ({ code, onShare }: { code?: string; onShare: () => void }) => (
  <View style={styles.block}>
    <Card style={styles.card}>
      <Text centered numberOfLines={1} style={styles.label}>
        {t('.share')}
      </Text>
      <Title.LG centered>{code}</Title.LG>
    </Card>
    <Button size="lg" onPress={onShare} style={styles.button}>
      {t('.share_button')}
    </Button>
  </View>
);
