import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { RadioButtons } from '@/ui/choices/RadioButtons';
import { Text } from '@/ui/typography/Text';

const styles = StyleSheet.create({ question: { gap: 10 } });

type LabelledRadioButtonsProps<Option> = ComponentProps<typeof RadioButtons<Option>> & { label: string };

/** A question with a row of short answers below. */
export const LabelledRadioButtons = <Option,>({ label, ...choice }: LabelledRadioButtonsProps<Option>) => (
  <View role="group" aria-label={label.trim()} style={styles.question}>
    <Text.MDBold>{label}</Text.MDBold>
    <RadioButtons size="sm" {...choice} />
  </View>
);
