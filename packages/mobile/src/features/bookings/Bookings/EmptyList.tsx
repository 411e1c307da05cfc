/*
 * Fills a list without items with a centered title and, if possible, a button.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/ui/buttons/Button';
import { Title } from '@/ui/typography/Title';

const styles = StyleSheet.create({
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 20, padding: 20 },
});

type EmptyListProps = { title: string; link?: string; onPressLink?: () => void };

/**
 * The button needs both a text and a handler; with just one of them, or with an empty text, the
 * title stands alone.
 */
export const EmptyList = memo(function EmptyList({ title, link, onPressLink }: EmptyListProps) {
  return (
    <View style={styles.content}>
      <Title.MD centered>{title}</Title.MD>
      {link && onPressLink ? (
        <Button size="lg" onPress={onPressLink}>
          {link}
        </Button>
      ) : null}
    </View>
  );
});
