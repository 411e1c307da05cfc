/*
 * Offers the cancellation as a link, so that the alternatives stand out. It shows progress during
 * its own cancellation, and is disabled while another action, such as the search for a new pro,
 * keeps the dialog busy.
 */
import { translate } from '@tolvik/common/texts/translate';
import { StyleSheet, View } from 'react-native';
import { TextButton } from '@/ui/buttons/TextButton';
import type { PanelProps } from './panelProps';

const t = translate('modals.booking_cancel');

const styles = StyleSheet.create({ link: { alignItems: 'center' } });

/** Cancels the booking, below the alternatives that a panel offers. */
export const CancelLink = ({ actions }: Pick<PanelProps, 'actions'>) => (
  <View style={styles.link}>
    <TextButton
      isLoading={actions.isCancelling}
      isDisabled={actions.isBusy && !actions.isCancelling}
      onPress={actions.submitCancel}
    >
      {t(actions.isCancelling ? '.cancel_loading' : '.cancel_anyway_link')}
    </TextButton>
  </View>
);
