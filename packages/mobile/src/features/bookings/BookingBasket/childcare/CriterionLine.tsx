import type { CriterionName } from '@tolvik/common/childcare/criteria';
import { translate } from '@tolvik/common/texts/translate';
import { StyleSheet, View } from 'react-native';
import { IconButton } from '@/ui/buttons/IconButton';
import { ListItem } from '@/ui/cards/ListItem';
import { Text } from '@/ui/typography/Text';

const t = translate('components.criteria');

type CriterionLineProps = { criterion: CriterionName; openCriteriaModal: (criterion: CriterionName) => void };

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', paddingVertical: 5 },
  text: { flexShrink: 1, marginRight: 10 },
});

export function CriterionLine({ criterion, openCriteriaModal }: CriterionLineProps) {
  const text = t(`.${criterion}.text`);
  return (
    <View style={styles.line}>
      <ListItem style={styles.text}>
        <Text>{text}</Text>
      </ListItem>
      <IconButton
        iconName="question-filled"
        type="infolight"
        label={t('.more_informations', { criterion: text })}
        onPress={() => openCriteriaModal(criterion)}
      />
    </View>
  );
}
