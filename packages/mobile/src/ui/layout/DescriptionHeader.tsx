import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Text } from '@/ui/typography/Text';
import { Title } from '@/ui/typography/Title';

type DescriptionHeaderProps = {
  title?: string;
  text?: string;
  /** How many lines the title may take; without it, as many as it needs. */
  titleLines?: number;
  style?: StyleProp<ViewStyle>;
};

const styles = StyleSheet.create({
  container: { paddingVertical: 10, paddingHorizontal: 20 },
  subtitle: { marginTop: 20 },
});

export const subtitleStyle = styles.subtitle;

/** Says at the top of a screen or a dialog what it is for. */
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
