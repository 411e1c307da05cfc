import type { ProGender } from '@tolvik/common/pros/types';
import { translate } from '@tolvik/common/texts/translate';
import { StyleSheet, View } from 'react-native';
import { useMainStackRoute } from '@/navigation/hooks';
import { useCloseThen } from '@/navigation/useCloseThen';
import { ModalContent } from '@/ui/modals/ModalContent';
import { Modal } from '@/ui/modals/route/Modal';
import { GenderCard } from './GenderCard';

const t = translate('components.pro_gender');

const styles = StyleSheet.create({ cards: { flexDirection: 'row', flexWrap: 'wrap', gap: 15 } });

/** Asks for the preferred gender of the pro for a massage. */
export function ProGenderModal() {
  const { params } = useMainStackRoute<'ProGenderModal'>();
  const closeThen = useCloseThen();
  const select = (gender: ProGender) => () => closeThen(() => params?.onSelect(gender));
  return (
    <Modal
      title={t('.title')}
      onClose={() => closeThen()}
      primaryButton={{ children: t('.dont_care'), onPress: select('dont_care') }}
    >
      <ModalContent>
        <View style={styles.cards}>
          <GenderCard gender="man" iconName="male" onPress={select('man')} />
          <GenderCard gender="woman" iconName="female" onPress={select('woman')} />
        </View>
      </ModalContent>
    </Modal>
  );
}
