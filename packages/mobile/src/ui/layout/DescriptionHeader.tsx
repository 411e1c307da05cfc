import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Text } from '@/ui/typography/Text';
import { Title } from '@/ui/typography/Title';

type DescriptionHeaderProps = {
  title?: string;
  text?: string;
  /** The maximum number of lines of the title. Unlimited by default. */
  titleLines?: number;
  style?: StyleProp<ViewStyle>;
};

const styles = StyleSheet.create({
  container: { paddingVertical: 10, paddingHorizontal: 20 },
  subtitle: { marginTop: 20 },
});

export const subtitleStyle = styles.subtitle;

/** The title and the introduction at the top of a screen or a dialog. */
export function DescriptionHeader({ title, text, titleLines, style }: DescriptionHeaderProps) {
  if (!title && !text) return null;
  return (
    <View style={[styles.container, style]}>
      {title ? (
        <Title role="heading" numberOfLines={titleLines}>
          {title}
        </Title>
      ) : null}
      {text ? <Text style={subtitleStyle}>{text}</Text> : null}
    </View>
  );
}
