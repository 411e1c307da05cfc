/*
 * Lays out a progress card from top to bottom: title, paragraphs, two buttons, a link and an
 * alert. Everything but the title is optional and is not rendered when absent. The props of the
 * buttons, link and alert are spread onto their components, so the calling card decides on labels
 * and handlers.
 */
import { type ComponentProps, memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Alert } from '@/ui/alerts/Alert';
import { useAnnouncement } from '@/ui/alerts/useAnnouncement';
import { Button } from '@/ui/buttons/Button';
import { TextButton } from '@/ui/buttons/TextButton';
import { Card } from '@/ui/cards/Card';
import { colors } from '@/ui/tokens/colors';
import { Text } from '@/ui/typography/Text';
import { Title } from '@/ui/typography/Title';

type ButtonInputs = ComponentProps<typeof Button>;

type InformationCardProps = {
  title: string;
  /** An array becomes one paragraph for each text. Undefined texts are skipped. */
  text?: string | (string | undefined)[];
  primaryButton?: ButtonInputs;
  /**
   * A `variant` given here would win over the secondary one, because these props are spread last.
   */
  secondaryButton?: ButtonInputs;
  link?: ComponentProps<typeof TextButton>;
  alertInfo?: Pick<ComponentProps<typeof Alert>, 'type' | 'content'>;
};

const styles = StyleSheet.create({
  card: { alignItems: 'center', gap: 15, padding: 20 },
  text: { gap: 10 },
});

/** Describes the current stage of a booking, with buttons for the next actions. */
export const InformationCard = memo(function InformationCard({
  title,
  text = [],
  primaryButton,
  secondaryButton,
  link,
  alertInfo,
}: InformationCardProps) {
  const announcement = useAnnouncement(title);
  // Wrapping and flattening bring both forms of `text` to one list: 'a' becomes ['a'], and ['a',
  // undefined] becomes ['a']. An empty string is kept as a paragraph. Each paragraph is also its
  // React key, so the texts of one card must differ.
  const paragraphs = [text].flat().filter((paragraph) => paragraph !== undefined);
  return (
    <Card color={colors.whiteAlpha50} style={styles.card}>
      <Title.MD role="heading" {...announcement} centered>
        {title}
      </Title.MD>
      {paragraphs.length > 0 ? (
        <View style={styles.text} testID="information-card-text-wrapper">
          {paragraphs.map((paragraph) => (
            <Text key={paragraph} centered>
              {paragraph}
            </Text>
          ))}
        </View>
      ) : null}
      {primaryButton ? <Button {...primaryButton} /> : null}
      {secondaryButton ? <Button variant="secondary" {...secondaryButton} /> : null}
      {link ? <TextButton {...link} /> : null}
      {alertInfo ? <Alert {...alertInfo} /> : null}
    </Card>
  );
});
