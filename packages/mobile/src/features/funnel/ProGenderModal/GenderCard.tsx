import { translate } from '@tolvik/common/texts/translate';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { Card } from '@/ui/cards/Card';
import { Icon, type IconName } from '@/ui/icons/Icon';
import { Text } from '@/ui/typography/Text';

const t = translate('components.pro_gender');

const styles = StyleSheet.create({
  card: { flexGrow: 1, flexShrink: 1, alignItems: 'center', padding: 15 },
  absolutely: { marginTop: 10 },
});

/** With less room, the second card moves below the first. */
const MIN_WIDTH = 110;

type GenderCardProps = { gender: 'man' | 'woman'; iconName: IconName; onPress: () => void };

export const GenderCard = ({ gender, iconName, onPress }: GenderCardProps) => {
  const { fontScale } = useWindowDimensions();
  return (
    <Card style={[styles.card, { flexBasis: MIN_WIDTH * fontScale }]} onPress={onPress}>
      <Icon name={iconName} size={40} />
      <Text.SM style={styles.absolutely}>{t('.absolutely')}</Text.SM>
      <Text.MDBold centered>{t(`.${gender}`)}</Text.MDBold>
    </Card>
  );
};
