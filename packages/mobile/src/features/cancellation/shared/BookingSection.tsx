import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Separator } from '@/ui/cards/Separator';
import { Title } from '@/ui/typography/Title';

type BookingSectionProps = { title: string; children: ReactNode; testID?: string };

const styles = StyleSheet.create({ section: { gap: 20, paddingTop: 20 } });

/** A section of the booking screen, with a separator below. */
export const BookingSection = ({ title, children, testID }: BookingSectionProps) => (
  <View style={styles.section} testID={testID}>
    <Title.MD role="heading">{title}</Title.MD>
    {children}
    <Separator thickness={5} />
  </View>
);
