/*
 * Wraps one block of the recap in a common frame: a separator, an optional label, an optional
 * title and the content.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Label } from '@/ui/cards/Label';
import { Separator } from '@/ui/cards/Separator';
import { Title } from '@/ui/typography/Title';

type RecapSectionProps = { title?: string; label?: string; testID?: string; children: ReactNode };

const styles = StyleSheet.create({
  section: { gap: 15, marginBottom: 25 },
  separator: { marginBottom: 10 },
});

/**
 * Label and title are left out when missing or empty, so no blank line or extra gap appears above
 * the children.
 */
export const RecapSection = ({ title, label, testID, children }: RecapSectionProps) => (
  <View style={styles.section} testID={testID}>
    <Separator style={styles.separator} />
    {label ? (
      <Label backgroundColor="yellow100" size="sm">
        {label}
      </Label>
    ) : null}
    {title ? <Title role="heading">{title}</Title> : null}
    {children}
  </View>
);
