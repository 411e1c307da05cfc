import { translate } from '@tolvik/common/texts/translate';
import { StyleSheet, View } from 'react-native';
import { TextButton } from '@/ui/buttons/TextButton';
import { Icon } from '@/ui/icons/Icon';
import { openAllowancePage } from '../openAllowancePage';

const t = translate('basket.childcare');

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    columnGap: 5,
    marginTop: 10,
  },
  link: { flexShrink: 1 },
  text: { textAlign: 'right' },
});

export const AllowanceInfo = () => (
  <View style={styles.row}>
    <View style={styles.link}>
      <TextButton onPress={openAllowancePage} style={styles.text}>
        {t('.allowance_info')}
      </TextButton>
    </View>
    <Icon name="information" size={25} />
  </View>
);
