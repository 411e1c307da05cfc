import { StyleSheet, View } from 'react-native';
import { Press } from '@/ui/buttons/Press';
import { Input, type InputProps } from './Input';

type PickerFieldProps = Omit<InputProps, 'onPress'> & { label?: string; onPress: () => void };

const styles = StyleSheet.create({
  // The text entry inside never gains the focus, so no keyboard opens.
  field: { alignSelf: 'stretch', pointerEvents: 'none' },
});

/** Looks like an input, and opens a picker. */
export const PickerField = ({ label, onPress, style, ...inputProps }: PickerFieldProps) => (
  <Press
    role="button"
    aria-label={label}
    aria-valuetext={inputProps.value}
    disabled={inputProps.editable === false}
    onPress={onPress}
    style={style}
  >
    <View style={styles.field}>
      <Input {...inputProps} />
    </View>
  </Press>
);
