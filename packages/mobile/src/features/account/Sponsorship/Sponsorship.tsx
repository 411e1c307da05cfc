import { NO_PICTURES } from '@tolvik/common/pros/noPictures';
import { translate } from '@tolvik/common/texts/translate';
import { ScrollView, StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useShareableProsQuery } from '@/data/queries/shareablePros';
import { getCurrentConfig } from '@/data/store/slices/config';
import { getCurrentUser } from '@/data/store/slices/users/selectors';
import { useAppSelector } from '@/data/store/store';
import { sponsorCodeShared } from '@/integrations/messenger/messengerEvents';
import { gaTrackEvent } from '@/integrations/tracking/firebaseEvents';
import { ScreenLoader } from '@/ui/layout/ScreenLoader';
import { useModalObject } from '@/ui/modals/useModalObject';
import { colors } from '@/ui/tokens/colors';
import { Text } from '@/ui/typography/Text';
import { Title } from '@/ui/typography/Title';
import { getSponsorshipAmount } from './invitations';
import { ShareModal } from './ShareModal';
import { SponsorshipCode } from './SponsorshipCode';

const t = translate('screens.sponsorship');

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.background },
  content: { flexGrow: 1, justifyContent: 'space-between', paddingVertical: 10 },
  title: { marginHorizontal: 10 },
  explanation: { marginHorizontal: 45, marginBottom: 15 },
});

export function Sponsorship() {
  const user = useAppSelector(getCurrentUser);
  const config = useAppSelector(getCurrentConfig);
  const { data: pros, isLoading, error, refetch } = useShareableProsQuery();
  const shareModal = useModalObject();

  if (!user || !config) return null;
  if (isLoading) return <ScreenLoader />;

  const share = () => {
    gaTrackEvent('SponsorshipShare', { action: 'share' });
    sponsorCodeShared();
    shareModal.open();
  };
  const sponsorshipAmount = getSponsorshipAmount();

  return (
    <SafeAreaView edges={['bottom']} style={styles.screen} testID="shareable-pros-loaded">
      <ShareModal
        isOpen={shareModal.isOpen}
        onClose={shareModal.close}
        user={user}
        pros={pros}
        refetch={refetch}
        cloudImageToken={config.cloudimage_token}
        defaultProProfilePicture={config.default_pro_profile_picture ?? NO_PICTURES}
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
