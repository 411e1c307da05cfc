import { translate } from '@tolvik/common/texts/translate';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { TolvikClubContainer } from '@/features/membership/club/TolvikClubContainer';
import { BOTTOM_WRAPPER_BORDER_RADIUS, BottomWrapper } from '@/ui/layout/BottomWrapper';
import { ClosableModal } from '@/ui/modals/ClosableModal';
import { PaywallButtons } from './PaywallButtons';
import type { PaywallActions } from './usePaywallActions';

const t = translate('modals.membership_paywall.logo');

/** Space above the logo, whose highest letters are right below the close icon. */
const BELOW_CLOSE_ICON = 100;

const styles = StyleSheet.create({
  scrolled: { paddingBottom: BOTTOM_WRAPPER_BORDER_RADIUS },
  // The content scrolls behind the rounded corners of the bottom panel.
  underPanel: { marginBottom: -BOTTOM_WRAPPER_BORDER_RADIUS },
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
  <ClosableModal label={t('.tolvik_club_alt')} onClose={actions.closePaywall}>
    <ScrollView contentContainerStyle={styles.scrolled} style={hasButtons && styles.underPanel}>
      <TolvikClubContainer spaceAbove={BELOW_CLOSE_ICON}>{header}</TolvikClubContainer>
      {children}
    </ScrollView>
    {hasButtons ? (
      <BottomWrapper>
        <PaywallButtons {...actions} />
      </BottomWrapper>
    ) : null}
  </ClosableModal>
);
