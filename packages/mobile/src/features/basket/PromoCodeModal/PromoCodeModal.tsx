import { translate } from '@tolvik/common/texts/translate';
import { useState } from 'react';
import { useMainStackNavigation, useMainStackRoute } from '@/navigation/hooks';
import { PromoCode } from '@/ui/inputs/PromoCode';
import { ModalContent } from '@/ui/modals/ModalContent';
import { Modal } from '@/ui/modals/route/Modal';

const t = translate('components.promo_code');

/** Asks for a code. Whoever opened it checks the code, and shows what became of it. */
export function PromoCodeModal() {
  const navigation = useMainStackNavigation();
  const { params } = useMainStackRoute<'PromoCodeModal'>();
  const [code, setCode] = useState('');

  const submit = () => {
    // A second press, or the Enter key beside it, must not lead back from the step below as well.
    if (!code || !navigation.isFocused()) return;
    params?.onSubmit?.(code);
    navigation.goBack();
  };

  return (
    <Modal
      title={t('.modal_title')}
      onClose={navigation.goBack}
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
    </Modal>
  );
}
