import { isCountryGB } from '@tolvik/common/country';
import { translate } from '@tolvik/common/texts/translate';
import { StyleSheet } from 'react-native';
import { Input } from '@/ui/inputs/Input';

const t = translate('screens.booking_infos.give_tip.modal');

const styles = StyleSheet.create({ field: { width: 120 } });

type CustomTipProps = { value: string; onChange: (amount: string) => void };

/** Input for a custom amount. The currency symbol comes before a British amount, and after a French one. */
export const CustomTip = ({ value, onChange }: CustomTipProps) => (
  <Input
    name="custom-tip"
    keyboardType="number-pad"
    mask="99"
    placeholder="0"
    accessibilityLabel={t('.title')}
    value={value}
    onChangeText={onChange}
    style={styles.field}
    {...(isCountryGB() ? { prefix: '£' } : { suffix: '€' })}
  />
);
