import type { ProGender } from '@tolvik/common/pros/types';
import { translate } from '@tolvik/common/texts/translate';
import { StyleSheet, View } from 'react-native';
import { useMainStackRoute } from '@/navigation/hooks';
import { useCloseThen } from '@/navigation/useCloseThen';
import { Card } from '@/ui/cards/Card';
import { Icon, type IconName } from '@/ui/icons/Icon';
import { useColumnStyle } from '@/ui/layout/useColumnStyle';
import { ModalContent } from '@/ui/modals/ModalContent';
import { RouteModal } from '@/ui/modals/RouteModal';
import { Text } from '@/ui/typography/Text';

const t = translate('components.pro_gender');

const styles = StyleSheet.create({
  cards: { flexDirection: 'row', flexWrap: 'wrap', gap: 15 },
  card: { alignItems: 'center', padding: 15 },
  absolutely: { marginTop: 10 },
});

const MIN_WIDTH = 110;

type GenderCardProps = { gender: 'man' | 'woman'; iconName: IconName; onPress: () => void };

const GenderCard = ({ gender, iconName, onPress }: GenderCardProps) => (
  <Card style={[styles.card, useColumnStyle(MIN_WIDTH)]} onPress={onPress}>
    <Icon name={iconName} size={40} />
    <Text.SM style={styles.absolutely}>{t('.absolutely')}</Text.SM>
    <Text.MDBold centered>{t(`.${gender}`)}</Text.MDBold>
  </Card>
);

/** Asks for the preferred gender of the pro for a massage. */
export function ProGenderModal() {
  const { params } = useMainStackRoute<'ProGenderModal'>();
  const closeThen = useCloseThen();
  const select = (gender: ProGender) => () => closeThen(() => params?.onSelect(gender));
  return (
    <RouteModal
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
    </RouteModal>
  );
}
