import { translate } from '@tolvik/common/texts/translate';
import { Image, StyleSheet, View } from 'react-native';
import { Press } from '@/ui/buttons/Press';
import { ModalCloseIcon } from '@/ui/modals/ModalCloseIcon';
import { NativeModal } from '@/ui/modals/NativeModal';
import { useModalObject } from '@/ui/modals/useModalObject';
import { colors } from '@/ui/tokens/colors';

const t = translate('components.messages');

const styles = StyleSheet.create({
  // On narrow phones, the bubble is less than 200 points wide.
  preview: {
    width: 200,
    maxWidth: '100%',
    aspectRatio: 4 / 3,
    borderRadius: 8,
    backgroundColor: colors.ink20,
  },
  window: { flex: 1, backgroundColor: colors.ink120 },
  picture: { flex: 1 },
  close: { top: 50 },
});

/** The preview of a photo in a message. A press opens the whole photo. */
export const MessagePicture = ({ url }: { url: string }) => {
  const { isOpen, open, close } = useModalObject();
  const source = { uri: url };
  return (
    <>
      <Press role="button" aria-label={t('.picture')} onPress={() => open()}>
        <Image source={source} resizeMode="cover" style={styles.preview} />
      </Press>
      {isOpen ? (
        <NativeModal animationType="fade" onRequestClose={close}>
          <View style={styles.window}>
            <ModalCloseIcon onPress={close} style={styles.close} />
            <Image source={source} resizeMode="contain" alt={t('.picture')} style={styles.picture} />
          </View>
        </NativeModal>
      ) : null}
    </>
  );
};
