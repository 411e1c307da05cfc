import type { ErrorTexts } from '@tolvik/common/ErrorTexts';
import { translate } from '@tolvik/common/texts/translate';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { NOOP } from '@/core/config/noop';
import { useSubmitApi } from '@/data/hooks/useSubmitApi';
import { useGetNextBookingPreviewQuery } from '@/data/queries/bookingPreviews';
import { useAppDispatch, useAppSelector } from '@/data/store/store';
import { useMainStackNavigation } from '@/navigation/hooks';
import { Alert } from '@/ui/alerts/Alert';
import { getAlertLines } from '@/ui/alerts/getAlertLines';
import { useSeenError } from '@/ui/alerts/seenErrors';
import { Button } from '@/ui/buttons/Button';
import { ScreenLayout } from '@/ui/layout/ScreenLayout';
import { useColumnStyle } from '@/ui/layout/useColumnStyle';
import { Modal } from '@/ui/modals/Modal';
import { ModalContent } from '@/ui/modals/ModalContent';
import { useModalObject } from '@/ui/modals/useModalObject';
import { useToast } from '@/ui/toasts/useToast';
import { Text } from '@/ui/typography/Text';
import { deleteAccountAndGoHome } from './deleteAccountAndGoHome';

const t = translate('screens.account_delete_confirmation');

/** Enough for the longest word, "définitivement". */
const DELETE_MIN_WIDTH = 165;
const CANCEL_MIN_WIDTH = 120;

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: 10, paddingVertical: 20 },
  stretched: { flexGrow: 1 },
  warning: { marginBottom: 10 },
});

/** Also true until the server has responded: a needless reminder does less harm than a missing one. */
const useMayHaveSessions = () => {
  const isSignedIn = useAppSelector(({ users }) => users.isSignedIn);
  return useGetNextBookingPreviewQuery({ enabled: isSignedIn }).data !== null;
};

export function AccountDeleteConfirmation() {
  const dispatch = useAppDispatch();
  const navigation = useMainStackNavigation();
  const { addToast } = useToast();
  const { isLoading, isSuccess, errors } = useAppSelector(({ users }) => users.deletion);
  const mayHaveSessions = useMayHaveSessions();
  const confirmation = useModalObject();
  const [dismissedErrors, setDismissedErrors] = useState<ErrorTexts>();

  const [deleteAccount, isDeleting, deletionErrors] = useSubmitApi({
    isCalling: isLoading,
    isSuccessful: isSuccess,
    errors,
    apiCall: () => dispatch(deleteAccountAndGoHome(addToast)),
    onSuccess: NOOP,
    shouldResetOnSuccess: true,
  });
  useSeenError(deletionErrors);
  const errorLines = deletionErrors === dismissedErrors ? [] : getAlertLines(deletionErrors);

  return (
    <ScreenLayout title={t('.title')} text={t('.message')}>
      {mayHaveSessions ? <Alert type="info" content={t('.upcoming_sessions')} /> : null}
      <View style={styles.buttons}>
        <View style={useColumnStyle(CANCEL_MIN_WIDTH)}>
          <Button
            variant="secondary"
            size="lg"
            hasFullWidth
            isLoading={isDeleting}
            onPress={() => navigation.goBack()}
            style={styles.stretched}
          >
            {t('.cancel_button')}
          </Button>
        </View>
        <View style={useColumnStyle(DELETE_MIN_WIDTH)}>
          <Button size="lg" hasFullWidth isLoading={isDeleting} onPress={() => confirmation.open()}>
            {t('.delete_button')}
          </Button>
        </View>
      </View>
      <Modal
        isOpen={confirmation.isOpen}
        onClose={confirmation.close}
        title={t('.modal.title')}
        primaryButton={{
          children: t('base.confirm'),
          onPress: () => {
            confirmation.close();
            deleteAccount();
          },
        }}
        secondaryButton={{ children: t('base.back'), onPress: confirmation.close }}
      >
        <ModalContent>
          {mayHaveSessions ? (
            <Text.MDBold centered style={styles.warning}>
              {t('.upcoming_sessions')}
            </Text.MDBold>
          ) : null}
          <Text centered>{t('.modal.content')}</Text>
        </ModalContent>
      </Modal>
      <Modal
        isOpen={errorLines.length > 0}
        title={t('.modal.error_title')}
        primaryButton={{ children: t('.modal.ok'), onPress: () => setDismissedErrors(deletionErrors) }}
      >
        <ModalContent>
          <Text centered>{errorLines.join('\n')}</Text>
        </ModalContent>
      </Modal>
    </ScreenLayout>
  );
}
