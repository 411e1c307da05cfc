import { type ComponentProps, Fragment, memo } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Text } from '@/ui/typography/Text';
import { Title } from '@/ui/typography/Title';
import { Accordion } from './Accordion';
import { Separator } from './Separator';

type FaqProps = Omit<ComponentProps<typeof Accordion>, 'title' | 'children' | 'style'> & {
  title: string;
  questions: { title: string; content: string }[];
  style?: StyleProp<ViewStyle>;
};

const styles = StyleSheet.create({
  title: { marginBottom: 20 },
  separator: { marginVertical: 20 },
});

export const Faq = memo(function Faq({ title, questions, style, ...accordion }: FaqProps) {
  return (
    <View style={style}>
      <Title.MD role="heading" style={styles.title}>
        {title}
      </Title.MD>
      {questions.map((question, index) => (
        <Fragment key={question.title}>
          {index > 0 ? <Separator style={styles.separator} /> : null}
          <Accordion titleFontWeight="regular" {...accordion} title={question.title}>
            <Text>{question.content}</Text>
          </Accordion>
        </Fragment>
      ))}
    </View>
  );
});
