import { useState } from 'react';
import { View } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Button } from '@/ui/buttons/Button';
import { Backdrop } from '@/ui/modals/Backdrop';
import { BackdropProvider } from '@/ui/modals/BackdropProvider';
import { Modal } from '@/ui/modals/Modal';
import { ModalContent } from '@/ui/modals/ModalContent';
import { Modal as RouteModal } from '@/ui/modals/route/Modal';
import { useModalObject } from '@/ui/modals/useModalObject';
import { ToastContextProvider } from '@/ui/toasts/ToastContextProvider';
import { useToast } from '@/ui/toasts/useToast';
import { Text } from '@/ui/typography/Text';
import { DIALOGS, type DialogProps, PARAGRAPH } from './dialogs/examples';

function Dialog({ name, isFixed, children, ...dialog }: DialogProps & { name: string }) {
  const { isOpen, open, close } = useModalObject();
  return (
    <>
      <Button onPress={open}>{name}</Button>
      <Modal {...dialog} isOpen={isOpen} onClose={isFixed ? undefined : close}>
        <ModalContent>
          <Text>{children}</Text>
        </ModalContent>
      </Modal>
    </>
  );
}

function ToastButton() {
  const { addToast } = useToast();
  return (
    <Button onPress={() => addToast({ type: 'success', content: 'Votre carte a bien été enregistrée' })}>
      toast
    </Button>
  );
}

export function Dialogs() {
  const [isRouteShown, setIsRouteShown] = useState(false);
  return (
    <SafeAreaProvider>
      <BackdropProvider>
        <ToastContextProvider>
          <View style={{ gap: 10, minHeight: 600 }}>
            {Object.entries(DIALOGS).map(([name, dialog]) => (
              <Dialog key={name} name={name} {...dialog} />
            ))}
            <ToastButton />
            <Button onPress={() => setIsRouteShown(true)}>route</Button>
          </View>
        </ToastContextProvider>
        {isRouteShown ? (
          <RouteModal title="Code promo" onClose={() => setIsRouteShown(false)}>
            <ModalContent>
              <Text>{PARAGRAPH}</Text>
            </ModalContent>
          </RouteModal>
        ) : null}
        <Backdrop />
      </BackdropProvider>
    </SafeAreaProvider>
  );
}
