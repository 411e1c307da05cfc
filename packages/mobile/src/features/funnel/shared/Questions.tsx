/*
 * Turns each question into an accordion with its HTML answer inside, with separators between them.
 * The result is memoized, so a parent that passes the same array and title styles doesn't render
 * the list again.
 */
import type { Question } from '@tolvik/common/catalogue/types';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Accordion } from '@/ui/cards/Accordion';
import { WithSeparators } from '@/ui/cards/Separator';
import { HtmlText, htmlViewStyle } from '@/ui/html/HtmlText';
import type { FontWeight } from '@/ui/tokens/fonts';

const styles = StyleSheet.create({ question: { marginVertical: 20 } });

/**
 * The title of a question serves as its React key, so titles must be unique within the list. Color
 * and weight are handed on as they come, and only the font size has a default here.
 */
type QuestionsProps = {
  questions: Question[];
  titleColor?: string;
  titleFontSize?: number;
  titleFontWeight?: FontWeight;
};

/** Frequent questions about a service. A press on a question expands its answer. */
export const Questions = memo(function Questions({
  questions,
  titleFontSize = 16,
  ...title
}: QuestionsProps) {
  return (
    <View>
      <WithSeparators>
        {questions.map((question) => (
          <Accordion
            key={question.title}
            {...title}
            title={question.title}
            titleFontSize={titleFontSize}
            style={styles.question}
          >
            <HtmlText html={question.content} tagStyles={htmlViewStyle} />
          </Accordion>
        ))}
      </WithSeparators>
    </View>
  );
});
