import { StyleSheet, View } from 'react-native';
import { Press } from '@/ui/buttons/Press';
import { Input, type InputProps } from './Input';

type PickerFieldProps = Omit<InputProps, 'onPress'> & { label?: string; onPress: () => void };

const styles = StyleSheet.create({
  // Keeps the text field inside from getting the focus, which would open the keyboard.
  field: { alignSelf: 'stretch', pointerEvents: 'none' },
});

/** A button that looks like an input and opens a picker. */
export const PickerField = ({ label, onPress, style, ...inputProps }: PickerFieldProps) => (
  <Press
    role="button"
    aria-label={label}
    aria-valuetext={inputProps.value}
    disabled={inputProps.editable === false}
    onPress={onPress}
    style={style}
  >
    <View importantForAccessibility="no-hide-descendants" style={styles.field}>
      <Input {...inputProps} />
    </View>
  </Press>
);
