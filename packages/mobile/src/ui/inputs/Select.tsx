import { Picker } from '@react-native-picker/picker';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { isIOS } from '@/core/config/device';
import { Input } from './Input';
import { INPUT_HEIGHT } from './inputMetrics';
import { PickerField } from './PickerField';
import { PickerSheet } from './PickerSheet';
import { getSelectInputProps, type SelectProps } from './selectProps';

const styles = StyleSheet.create({
  // Covers the field, invisibly. With an opacity of 0, screen readers would skip it.
  dropdown: { position: 'absolute', top: 0, left: 0, right: 0, height: INPUT_HEIGHT, opacity: 0.01 },
});

/** Selects one option of a list: with a wheel in a sheet on iOS, and with the system's dropdown on Android. */
export function Select<Value extends string>(props: SelectProps<Value>) {
  const { options, value, onChange, placeholder, accessibilityLabel = placeholder, disabled, style } = props;
  const [isSheetOpen, setIsSheetOpen] = useState(false);
  const field = getSelectInputProps(props);

  const choices = {
    selectedValue: value ?? '',
    onValueChange: onChange,
    children: [{ label: placeholder, value: '' }, ...options].map((option) => (
      <Picker.Item key={option.value} value={option.value} label={option.label} />
    )),
  };

  if (isIOS())
    return (
      <>
        <PickerField
          {...field}
          label={accessibilityLabel}
          onPress={() => setIsSheetOpen(true)}
          style={style}
        />
        {isSheetOpen ? (
          <PickerSheet label={accessibilityLabel} onClose={() => setIsSheetOpen(false)}>
            <Picker {...choices} />
          </PickerSheet>
        ) : null}
      </>
    );

  return (
    <View style={style}>
      <View aria-hidden importantForAccessibility="no-hide-descendants">
        <Input {...field} />
      </View>
      <Picker
        mode="dropdown"
        enabled={!disabled}
        // Screen readers read the label instead of the selected option, so it must contain both.
        accessibilityLabel={[accessibilityLabel, field.value].filter(Boolean).join(', ')}
        style={styles.dropdown}
        {...choices}
      />
    </View>
  );
}
