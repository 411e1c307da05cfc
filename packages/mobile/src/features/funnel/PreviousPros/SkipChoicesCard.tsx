import type { UniverseReference } from '@tolvik/common/catalogue/references';
import { getFormattedProJobDescription } from '@tolvik/common/pros/jobDescription';
import type { ProGender } from '@tolvik/common/pros/types';
import { translate, translateUnchecked } from '@tolvik/common/texts/translate';
import { StyleSheet, View } from 'react-native';
import { Card } from '@/ui/cards/Card';
import { Icon } from '@/ui/icons/Icon';
import { Text } from '@/ui/typography/Text';
import { Title } from '@/ui/typography/Title';

const t = translate('screens.previous_pros.skip_choices_card');

type SkipChoicesCardProps = { universe: UniverseReference; proGender: ProGender; onSkip: () => void };

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 15, padding: 20, marginVertical: 20 },
  texts: { flex: 1, gap: 5 },
});

export const SkipChoicesCard = ({ universe, proGender, onSkip }: SkipChoicesCardProps) => (
  <Card onPress={onSkip} style={styles.card}>
    <View style={styles.texts}>
      <Title.SM>{t('.title')}</Title.SM>
      <Text>
        {translateUnchecked('screens.previous_pros.skip_choices_card.text', proGender, {
          proProfession: getFormattedProJobDescription({ universe, proGender }),
        })}
      </Text>
    </View>
    <Icon name="to" size={20} />
  </Card>
);
