/*
 * Lays out the payment page: errors first, then the payment methods, two reassuring facts and the
 * terms. The authentication flag and the errors are used here, and the remaining props go straight
 * to PaymentMethods. During a card authentication a loader takes the place of the form. The list
 * scrolls to its end when the keyboard opens, and also when its content grows as long as there are
 * no errors.
 */
import { translate } from '@tolvik/common/texts/translate';
import { type ComponentProps, type ReactNode, useCallback, useEffect, useRef } from 'react';
import { Keyboard, ScrollView, type ScrollViewInstance, StyleSheet, View } from 'react-native';
import { getCurrentConfig, orderCancellableWithoutFeesHoursSelector } from '@/data/store/slices/config';
import { useAppSelector } from '@/data/store/store';
import { PaymentMethods } from '@/features/basket/shared/payment/PaymentMethods/PaymentMethods';
import { CancellationModal } from '@/features/cancellation/shared/CancellationModal';
import { Alert } from '@/ui/alerts/Alert';
import { InlineButton } from '@/ui/buttons/InlineButton';
import { Separator } from '@/ui/cards/Separator';
import { Icon } from '@/ui/icons/Icon';
import { DescriptionHeader } from '@/ui/layout/DescriptionHeader';
import { ScreenLoader } from '@/ui/layout/ScreenLoader';
import { TermsOfService } from '@/ui/legal/TermsOfService';
import { useModalObject } from '@/ui/modals/useModalObject';
import { colors } from '@/ui/tokens/colors';
import { Text } from '@/ui/typography/Text';

const t = translate('screens.payment');

const styles = StyleSheet.create({
  content: { padding: 20, gap: 20 },
  hidden: { display: 'none' },
  shown: { flex: 1 },
  row: { flexDirection: 'row', gap: 10 },
  texts: { flex: 1, gap: 5 },
});

/**
 * The children are rendered inside the description's own text, so a link can continue the
 * sentence.
 */
type SecureRowProps = { secureTitle: string; secureDescription: string; children?: ReactNode };

/** A reassuring fact about the payment. */
const SecureRow = ({ secureTitle, secureDescription, children }: SecureRowProps) => (
  <View style={styles.row}>
    <Icon name="yes" size={24} color={colors.success100} />
    <View style={styles.texts}>
      <Text.MDBold>{secureTitle}</Text.MDBold>
      <Text.SM color={colors.disabled}>
        {secureDescription}
        {children}
      </Text.SM>
    </View>
  </View>
);

/**
 * Built on the props of PaymentMethods, so a prop that becomes required there is required here
 * too.
 */
type PaymentContentProps = ComponentProps<typeof PaymentMethods> & {
  isCardAuthOngoing: boolean;
  /**
   * An empty list means that no alert is shown and that the list may follow its growing content.
   */
  errors: string[];
};

export function PaymentContent({ isCardAuthOngoing, errors, ...methods }: PaymentContentProps) {
  // The routes stay undefined while there is no current config.
  const routes = useAppSelector(getCurrentConfig)?.routes;
  const universe = useAppSelector(({ basket }) => basket.universe);
  const hours = useAppSelector(orderCancellableWithoutFeesHoursSelector);
  // Opened by the link in the cancellation row.
  const { isOpen, open, close } = useModalObject();
  const scrollView = useRef<ScrollViewInstance>(null);
  // Keeps the same identity between renders, so the effect below subscribes only once. The
  // optional call covers a keyboard event that comes while no list is mounted.
  const scrollToEnd = useCallback(() => scrollView.current?.scrollToEnd(), []);
  useEffect(() => {
    const subscription = Keyboard.addListener('keyboardDidShow', scrollToEnd);
    // Without this, the listener would outlive the screen, and each visit would add another one.
    return () => subscription.remove();
  }, [scrollToEnd]);

  return (
    <>
      <DescriptionHeader title={t('.titles.main')} />
      <CancellationModal isOpen={isOpen} closeModal={close} />
      {isCardAuthOngoing ? <ScreenLoader /> : null}
      {/* Hidden instead of unmounted, so that the typed card is kept for the next try. */}
      <View style={isCardAuthOngoing ? styles.hidden : styles.shown}>
        <ScrollView
          ref={scrollView}
          keyboardShouldPersistTaps="handled"
          // Errors are at the top of the list.
          onContentSizeChange={errors.length > 0 ? undefined : scrollToEnd}
          contentContainerStyle={styles.content}
        >
          {errors.length > 0 ? <Alert type="error" content={errors} /> : null}
          <PaymentMethods {...methods} />
          <Separator />
          <SecureRow
            secureTitle={t('.comfort_cancellation.title')}
            secureDescription={`${t('.comfort_cancellation.text', { hours })} `}
          >
            <InlineButton size="sm" onPress={open}>
              {t('base.learn_more')}
            </InlineButton>
            .
          </SecureRow>
          <SecureRow
            secureTitle={t('.comfort_secure_payment.title')}
            secureDescription={t('.comfort_secure_payment.text')}
          />
          <Separator />
          <TermsOfService context="payment" routes={routes} universe={universe} />
        </ScrollView>
      </View>
    </>
  );
}
