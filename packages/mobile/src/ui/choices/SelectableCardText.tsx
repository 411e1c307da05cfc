import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { Text } from '@/ui/typography/Text';
import { Title } from '@/ui/typography/Title';
import type { SelectableCardSize } from './selectableCardMetrics';

const styles = StyleSheet.create({ text: { flexShrink: 1 } });

type SelectableCardTextProps = { text: string; size?: SelectableCardSize };

export const SelectableCardText = memo(function SelectableCardText({
  text,
  size = 'md',
}: SelectableCardTextProps) {
  const CardText = size === 'lg' ? Title.SM : Text.MDMedium;
  return <CardText style={styles.text}>{text}</CardText>;
});
