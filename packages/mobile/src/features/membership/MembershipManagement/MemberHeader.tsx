import { FORMATS, formatDate } from '@tolvik/common/dates/formatDate';
import { formatMembershipPrice } from '@tolvik/common/pricing/formatMembershipPrice';
import { translate } from '@tolvik/common/texts/translate';
import type { Membership } from '@tolvik/common/user';
import { StyleSheet, View } from 'react-native';
import { AdvantageCards } from '@/features/membership/club/AdvantageCards';
import { ClubLogo } from '@/features/membership/club/ClubLogo';
import { TolvikClubContainer } from '@/features/membership/club/TolvikClubContainer';
import { Text } from '@/ui/typography/Text';
import { Title } from '@/ui/typography/Title';

const t = translate('screens.membership_management');

const styles = StyleSheet.create({ texts: { alignItems: 'center', marginVertical: 20, gap: 5 } });

export function MemberHeader({ membership: { created_at, origin } }: { membership: Membership }) {
  return (
    <TolvikClubContainer spaceAbove={40}>
      <ClubLogo kind="member" sizeOf="join" />
      <View style={styles.texts}>
        <Title centered role="heading">
          {t('.title', { date: formatDate(created_at, FORMATS.DATE.MONTH_YEAR) })}
        </Title>
        <Text.SM centered>
          {t(origin === 'paid' ? '.subtitle.paid' : '.subtitle.recurrent', {
            pricePerMonth: formatMembershipPrice(),
          })}
        </Text.SM>
      </View>
      <AdvantageCards />
    </TolvikClubContainer>
  );
}
