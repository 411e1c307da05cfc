import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/ui/typography/Text';
import { INPUT_PADDING_HORIZONTAL } from './inputMetrics';

type AffixProps = { type: 'prefix' | 'suffix'; children: ReactNode };

const styles = StyleSheet.create({
  prefix: { marginLeft: INPUT_PADDING_HORIZONTAL },
  suffix: { marginRight: INPUT_PADDING_HORIZONTAL },
});

export const Affix = ({ type, children }: AffixProps) => (
  <View style={styles[type]} testID="affix-container">
    {typeof children === 'string' ? <Text.LG centered>{children}</Text.LG> : children}
  </View>
);
