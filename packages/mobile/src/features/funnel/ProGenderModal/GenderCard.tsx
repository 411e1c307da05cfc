import { translate } from '@tolvik/common/texts/translate';
import { StyleSheet } from 'react-native';
import { Card } from '@/ui/cards/Card';
import { Icon, type IconName } from '@/ui/icons/Icon';
import { useColumnStyle } from '@/ui/layout/useColumnStyle';
import { Text } from '@/ui/typography/Text';

const t = translate('components.pro_gender');

const styles = StyleSheet.create({
  card: { alignItems: 'center', padding: 15 },
  absolutely: { marginTop: 10 },
});

const MIN_WIDTH = 110;

type GenderCardProps = { gender: 'man' | 'woman'; iconName: IconName; onPress: () => void };

export const GenderCard = ({ gender, iconName, onPress }: GenderCardProps) => (
  <Card style={[styles.card, useColumnStyle(MIN_WIDTH)]} onPress={onPress}>
    <Icon name={iconName} size={40} />
    <Text.SM style={styles.absolutely}>{t('.absolutely')}</Text.SM>
    <Text.MDBold centered>{t(`.${gender}`)}</Text.MDBold>
  </Card>
);
