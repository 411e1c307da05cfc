/*
 * Keeps the typed code in local state until the customer submits it, then closes the modal and
 * hands the code to the `onSubmit` route param, where the basket passes its `checkPromoCode`.
 * `PromoCode` is a text input here, not the basket section of the same name.
 */
import { translate } from '@tolvik/common/texts/translate';
import { useState } from 'react';
import { useMainStackRoute } from '@/navigation/hooks';
import { useCloseThen } from '@/navigation/useCloseThen';
import { PromoCode } from '@/ui/inputs/namedInputs';
import { ModalContent } from '@/ui/modals/ModalContent';
import { RouteModal } from '@/ui/modals/RouteModal';

const t = translate('components.promo_code');

/** Asks for a promo code. The screen that opened the modal checks the code and shows the result. */
export function PromoCodeModal() {
  const closeThen = useCloseThen();
  const { params } = useMainStackRoute<'PromoCodeModal'>();
  const [code, setCode] = useState('');

  // Submitting from the keyboard doesn't go through the disabled button, so an empty code has to
  // be stopped here too.
  const submit = () => {
    if (code) closeThen(() => params?.onSubmit?.(code));
  };

  return (
    <RouteModal
      title={t('.modal_title')}
      onClose={() => closeThen()}
      primaryButton={{ children: t('base.add'), isDisabled: code === '', onPress: submit }}
    >
      <ModalContent>
        <PromoCode
          accessibilityLabel={t('.input_label')}
          value={code}
          onChangeText={setCode}
          onSubmitEditing={submit}
          autoFocus
        />
      </ModalContent>
    </RouteModal>
  );
}
