import { StyleSheet, View } from 'react-native';
import { getHitSlop } from '@/ui/buttons/getHitSlop';
import { BOX_RADIUS, BOX_SIZE, CheckboxSquare } from './CheckboxSquare';
import { CheckboxWrapper, type CheckboxWrapperProps } from './CheckboxWrapper';

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', borderRadius: BOX_RADIUS },
  content: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', marginLeft: 10 },
});

type CheckboxProps = Omit<CheckboxWrapperProps, 'hitSlop' | 'style'>;

export const Checkbox = ({ checked, label, onPress, isDisabled, children }: CheckboxProps) => (
  <CheckboxWrapper
    checked={checked}
    label={label}
    onPress={onPress}
    isDisabled={isDisabled}
    hitSlop={getHitSlop(BOX_SIZE)}
    style={styles.row}
  >
    <CheckboxSquare checked={checked} />
    {children ? <View style={styles.content}>{children}</View> : null}
  </CheckboxWrapper>
);
