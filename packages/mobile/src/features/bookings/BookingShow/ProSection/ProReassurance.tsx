import type { UniverseReference } from '@tolvik/common/catalogue/references';
import { isCleaningReference } from '@tolvik/common/catalogue/universes';
import { translate } from '@tolvik/common/texts/translate';
import { StyleSheet, View } from 'react-native';
import { TextButton } from '@/ui/buttons/TextButton';
import { Icon } from '@/ui/icons/Icon';
import { useModalObject } from '@/ui/modals/useModalObject';
import { colors } from '@/ui/tokens/colors';
import { Text } from '@/ui/typography/Text';
import { ProReassuranceModal } from './ProReassuranceModal';

const t = translate('screens.booking_infos.pro.reassurance');

const styles = StyleSheet.create({
  list: { alignItems: 'flex-start', gap: 10 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  text: { flexShrink: 1 },
});

const Guarantee = ({ children }: { children: string }) => (
  <View style={styles.line}>
    <Icon name="check-circle" size={20} color={colors.success100} />
    <Text style={styles.text}>{children}</Text>
  </View>
);

type ProReassuranceProps = { universe: UniverseReference; gender: 'man' | 'woman' };

/** What Tolvik guarantees about the pro. */
export const ProReassurance = ({ universe, gender }: ProReassuranceProps) => {
  const { isOpen, open, close } = useModalObject();
  return (
    <View style={styles.list}>
      <Guarantee>{t(`.verified.${universe}`)}</Guarantee>
      {isCleaningReference(universe) ? <Guarantee>{t('.cleaning_charter')}</Guarantee> : null}
      <Guarantee>{t(`.tolvik.${gender}`)}</Guarantee>
      <TextButton onPress={() => open()}>{t('.find_out_more_button')}</TextButton>
      <ProReassuranceModal isOpen={isOpen} universeReference={universe} closeModal={close} />
    </View>
  );
};
