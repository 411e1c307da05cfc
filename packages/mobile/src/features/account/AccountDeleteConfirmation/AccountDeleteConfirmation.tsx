/*
 * Lets the customer delete the account after confirming in a dialog. The request runs through the
 * store, whose `deletion` state drives the loading buttons and supplies the error texts. A success
 * shows a toast and resets the navigation to the home screen, while a failure opens a second
 * dialog and leaves the customer here.
 */
import { translate } from '@tolvik/common/texts/translate';
import { StyleSheet, View } from 'react-native';
import { useStore } from 'react-redux';
import { useGetNextBookingPreviewQuery } from '@/data/queries/bookingPreviews';
import { followThunk } from '@/data/queries/followThunk';
import { actions } from '@/data/store/actions';
import { type RootState, useAppDispatch, useAppSelector } from '@/data/store/store';
import { useMainStackNavigation } from '@/navigation/hooks';
import { closeSheetsAndReset } from '@/navigation/mainStack';
import { resetNavigationToHome } from '@/navigation/resets';
import { getAlertLines } from '@/ui/alerts/getAlertLines';
import { useSeenError } from '@/ui/alerts/seenErrors';
import { Button } from '@/ui/buttons/Button';
import { ScreenLayout } from '@/ui/layout/ScreenLayout';
import { useColumnStyle } from '@/ui/layout/useColumnStyle';
import { Modal } from '@/ui/modals/Modal';
import { ModalContent } from '@/ui/modals/ModalContent';
import { useModalObject } from '@/ui/modals/useModalObject';
import { PAGE_TRANSITION_ANIMATION_MS, useToast } from '@/ui/toasts/useToast';
import { Text } from '@/ui/typography/Text';

const t = translate('screens.account_delete_confirmation');

/** Enough for the longest word, "définitivement". */
const DELETE_MIN_WIDTH = 165;
const CANCEL_MIN_WIDTH = 120;

/**
 * The buttons wrap onto a second line if the row is too narrow for both.
 */
const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: 10, paddingVertical: 20 },
  stretched: { flexGrow: 1 },
  warning: { marginBottom: 10 },
});

export function AccountDeleteConfirmation() {
  const store = useStore<RootState>();
  const dispatch = useAppDispatch();
  const navigation = useMainStackNavigation();
  const { addToast } = useToast();
  const { isLoading, errors } = useAppSelector(({ users }) => users.deletion);
  // Requested when the screen opens, to have the answer ready for the dialog. Until it arrives,
  // `nextSession` is undefined and the dialog leaves out the warning, but can still be confirmed.
  const { data: nextSession } = useGetNextBookingPreviewQuery();
  // Two separate dialogs, because the first closes before the request and the second opens only if
  // it fails.
  const confirmation = useModalObject();
  const failure = useModalObject();
  useSeenError(errors);

  const deleteAccount = async () => {
    // Closed before the request starts, so that the loading buttons behind it become visible.
    confirmation.close();
    await followThunk('account_deletion', dispatch(actions.users.deleteAccount()));
    // Read from the store after the wait, because `isLoading` and `errors` above belong to the
    // render in which this function was created. Anything but a success opens the failure dialog,
    // and the navigation stays as it is.
    if (!store.getState().users.deletion.isSuccess) return failure.open();
    // The delay lets the page transition started below finish before the toast appears.
    addToast({ type: 'success', content: t('.deleted'), delay: PAGE_TRANSITION_ANIMATION_MS });
    // Also if the customer has gone to another screen, which shows data of the deleted account.
    closeSheetsAndReset(resetNavigationToHome());
  };

  // Both buttons show the same `isLoading`. The useColumnStyle calls inside the markup are hooks,
  // so they must run on each render and cannot move into a condition. Several error lines are
  // joined with line breaks in the failure dialog.
  return (
    <ScreenLayout title={t('.title')} text={t('.message')}>
      <View style={styles.buttons}>
        <View style={useColumnStyle(CANCEL_MIN_WIDTH)}>
          <Button
            variant="secondary"
            size="lg"
            hasFullWidth
            isLoading={isLoading}
            onPress={() => navigation.goBack()}
            style={styles.stretched}
          >
            {t('.cancel_button')}
          </Button>
        </View>
        <View style={useColumnStyle(DELETE_MIN_WIDTH)}>
          <Button size="lg" hasFullWidth isLoading={isLoading} onPress={() => confirmation.open()}>
            {t('.delete_button')}
          </Button>
        </View>
      </View>
      <Modal
        isOpen={confirmation.isOpen}
        onClose={confirmation.close}
        title={t('.modal.title')}
        primaryButton={{ children: t('base.confirm'), onPress: deleteAccount }}
        secondaryButton={{ children: t('base.back'), onPress: confirmation.close }}
      >
        <ModalContent>
          {nextSession ? (
            <Text.MDBold centered style={styles.warning}>
              {t('.upcoming_sessions')}
            </Text.MDBold>
          ) : null}
          <Text centered>{t('.modal.content')}</Text>
        </ModalContent>
      </Modal>
      <Modal
        isOpen={failure.isOpen}
        title={t('.modal.error_title')}
        primaryButton={{ children: t('.modal.ok'), onPress: failure.close }}
      >
        <ModalContent>
          <Text centered>{getAlertLines(errors).join('\n')}</Text>
        </ModalContent>
      </Modal>
    </ScreenLayout>
  );
}
