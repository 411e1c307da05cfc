import { translate } from '@tolvik/common/texts/translate';
import { StyleSheet, View } from 'react-native';
import { useTrackBooking } from '@/data/hooks/useTrackBooking';
import { useMainStackNavigation } from '@/navigation/hooks';
import { Alert } from '@/ui/alerts/Alert';
import type { IconName } from '@/ui/icons/Icon';
import {
  NavigationItem,
  NavigationItemContent,
  NavigationItemIcon,
  NavigationItemTitle,
} from '@/ui/layout/NavigationItem';
import { NavigationSection } from '@/ui/layout/NavigationSection';
import { Text } from '@/ui/typography/Text';
import { Title } from '@/ui/typography/Title';
import { TrustedProPicture } from '../../pro/TrustedProPicture';
import type { ProBlockProps } from './Pro';
import { useWriteToPro } from './useWriteToPro';

const t = translate('screens.booking_infos.pro');

const styles = StyleSheet.create({
  block: { paddingVertical: 20 },
  error: { marginBottom: 10 },
  pro: { flexDirection: 'row', alignItems: 'center', gap: 20, marginBottom: 10 },
  texts: { flex: 1, gap: 5 },
  // As wide as the panel, so that the background of a pressed row reaches both edges.
  rows: { marginHorizontal: -20 },
});

type RowProps = { icon: IconName; onPress: () => void; children: string };

const Row = ({ icon, onPress, children }: RowProps) => (
  <NavigationItem onPress={onPress}>
    <NavigationItemIcon name={icon} size={20} />
    <NavigationItemContent>
      <NavigationItemTitle>{children}</NavigationItemTitle>
    </NavigationItemContent>
  </NavigationItem>
);

/** The nanny of a regular childcare, with a link to the full profile. */
export const ProRecurringChildcare = ({ booking, pro, change }: ProBlockProps) => {
  const navigation = useMainStackNavigation();
  const writeToPro = useWriteToPro('MessageToProClick', booking);
  const track = useTrackBooking(booking);

  const openProfile = () => {
    track('ProProfileClick');
    navigation.navigate('BookingProDetails', { orderId: booking.public_id });
  };

  return (
    <View role="group" aria-label={t('.pro_profile')} style={styles.block}>
      {change.findNewProError ? (
        <Alert type="error" content={change.findNewProError} style={styles.error} />
      ) : null}
      <View style={styles.pro}>
        <TrustedProPicture
          firstName={pro.first_name}
          gender={pro.gender}
          profilePicture={pro.profile_picture}
          size={100}
        />
        <View style={styles.texts}>
          <Title numberOfLines={1}>{pro.first_name}</Title>
          <Text>{pro.universe_title}</Text>
        </View>
      </View>
      <NavigationSection style={styles.rows}>
        <Row icon="person-filled" onPress={openProfile}>
          {t('.more_info.profile')}
        </Row>
        <Row icon="messages-filled" onPress={writeToPro}>
          {t('.more_info.send_message')}
        </Row>
        {change.canChangePro ? (
          <Row
            icon="person-filled"
            onPress={() => {
              if (!change.isFindingNewPro) change.askToChangePro();
            }}
          >
            {change.isFindingNewPro ? t('components.loader.loading') : t('.change_pro.childcare')}
          </Row>
        ) : null}
      </NavigationSection>
    </View>
  );
};
