/*
 * Shows what a user can share in a modal: a fixed row with the general invitation, then a
 * scrolling list with one row per pro. The data comes from the parent, and pulling the list down
 * calls its `refetch`.
 */
import type { ShareablePro } from '@tolvik/common/pros/types';
import { translate } from '@tolvik/common/texts/translate';
import { RefreshControl, ScrollView, StyleSheet } from 'react-native';
import type { User } from '@/data/session/user';
import { Alert } from '@/ui/alerts/Alert';
import { Separator, WithSeparators } from '@/ui/cards/Separator';
import { Modal } from '@/ui/modals/Modal';
import { dimensions } from '@/ui/tokens/styles';
import { InvitationRow, SponsorshipShareListItem } from './ShareRows';

const t = translate('screens.sponsorship.modal');

type ShareModalProps = {
  isOpen: boolean;
  onClose: () => void;
  user: User;
  /**
   * Undefined becomes an empty list, so the invitation can still be shared without any pros.
   */
  pros?: ShareablePro[];
  refetch: () => void;
  /**
   * Shown above the list without replacing it, so pros that were passed along with an error stay
   * visible.
   */
  fetchError?: Error | null;
};

const styles = StyleSheet.create({
  // Limited height, so that the list scrolls inside the sheet and supports pull-to-refresh.
  list: { maxHeight: dimensions.height * 0.55 },
  error: { margin: 20 },
});

export const ShareModal = ({ isOpen, onClose, user, pros = [], refetch, fetchError }: ShareModalProps) => (
  <Modal isOpen={isOpen} onClose={onClose} title={t('.title')}>
    <InvitationRow user={user} />
    <Separator />
    <ScrollView
      nestedScrollEnabled
      refreshControl={<RefreshControl refreshing={false} onRefresh={refetch} />}
      style={styles.list}
    >
      {fetchError ? <Alert type="error" content={fetchError} style={styles.error} /> : null}
      <WithSeparators>
        {pros.map((pro) => (
          <SponsorshipShareListItem key={pro.reference} item={pro} user={user} />
        ))}
      </WithSeparators>
    </ScrollView>
  </Modal>
);
