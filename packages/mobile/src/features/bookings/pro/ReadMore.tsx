/*
 * Shows an HTML text in full or cut after 150 visible characters, with a button that expands it
 * for good.
 */
import { translate } from '@tolvik/common/texts/translate';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { TextButton } from '@/ui/buttons/TextButton';
import { HtmlText } from '@/ui/html/HtmlText';
import { truncateHtml } from './truncateHtml';

const t = translate('base');

const MAX_CHARACTERS = 150;

const styles = StyleSheet.create({ button: { alignItems: 'flex-start', marginTop: 5 } });

/** Truncates a long HTML text until the customer presses "Read more". */
export function ReadMore({ text }: { text: string }) {
  const truncated = truncateHtml(text, MAX_CHARACTERS);
  // A text that is short at first counts as expanded, so it stays whole even if a longer one
  // replaces it later.
  const [isExpanded, setIsExpanded] = useState(truncated === undefined);
  // The second check covers a long text that becomes short before a press.
  if (isExpanded || truncated === undefined) return <HtmlText html={`<p>${text}</p>`} />;
  return (
    <View>
      <HtmlText html={`<p>${truncated}...</p>`} />
      <View style={styles.button}>
        <TextButton onPress={() => setIsExpanded(true)}>{t('.read_more')}</TextButton>
      </View>
    </View>
  );
}
