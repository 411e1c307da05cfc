import { formatMembershipPrice } from '@tolvik/common/pricing/formatMembershipPrice';
import { translate } from '@tolvik/common/texts/translate';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { TolvikClubContainer } from '@/features/membership/club/TolvikClubContainer';
import { Button } from '@/ui/buttons/Button';
import { TextButton } from '@/ui/buttons/TextButton';
import { BOTTOM_WRAPPER_BORDER_RADIUS, BottomWrapper } from '@/ui/layout/BottomWrapper';
import { ClosableModal } from '@/ui/modals/ClosableModal';
import { colors } from '@/ui/tokens/colors';
import { Text } from '@/ui/typography/Text';
import type { PaywallActions } from './usePaywallActions';

const t = translate('modals.membership_paywall');

/** Space above the logo, whose highest letters are right below the close icon. */
const BELOW_CLOSE_ICON = 100;

const styles = StyleSheet.create({
  scrolled: { paddingBottom: BOTTOM_WRAPPER_BORDER_RADIUS },
  // The content scrolls behind the rounded corners of the bottom panel.
  underPanel: { marginBottom: -BOTTOM_WRAPPER_BORDER_RADIUS },
  buttons: { gap: 10, paddingVertical: 5 },
});

type PaywallSheetProps = {
  actions: PaywallActions;
  /** False if the club is free for the customer, who then has nothing to decide. */
  hasButtons: boolean;
  header: ReactNode;
  /** Content below the header. */
  children: ReactNode;
};

/** A full-screen dialog that offers the club. */
export const PaywallSheet = ({ actions, hasButtons, header, children }: PaywallSheetProps) => (
  <ClosableModal label={t('.logo.tolvik_club_alt')} onClose={actions.closePaywall}>
    <ScrollView contentContainerStyle={styles.scrolled} style={hasButtons && styles.underPanel}>
      <TolvikClubContainer spaceAbove={BELOW_CLOSE_ICON}>{header}</TolvikClubContainer>
      {children}
    </ScrollView>
    {hasButtons ? (
      <BottomWrapper>
        <View style={styles.buttons}>
          <Button variant="black" size="lg" hasFullWidth onPress={actions.requestPaidMembership}>
            {t('.buttons.accept_membership', { pricePerMonth: formatMembershipPrice() })}
          </Button>
          <Text.MDBold centered color={colors.pink120}>
            {t('.cancellable_membership')}
          </Text.MDBold>
          <TextButton centered onPress={actions.refusePaidMembership}>
            {t('.buttons.refuse_membership')}
          </TextButton>
        </View>
      </BottomWrapper>
    ) : null}
  </ClosableModal>
);
