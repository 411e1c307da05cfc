import { Dimensions, StyleSheet, Text, TextInput, type TextInputProps, type TextProps } from 'react-native';

type Props = TextProps | TextInputProps;
/** What `forwardRef` returns. */
type Component = { render: (props: Props, ref: unknown) => unknown };

const getScale = ({ allowFontScaling = true, maxFontSizeMultiplier }: Props) => {
  const { fontScale } = Dimensions.get('window');
  return allowFontScaling ? Math.min(fontScale, maxFontSizeMultiplier || fontScale) : 1;
};

const enlarge = (props: Props): Props => {
  const scale = getScale(props);
  const { fontSize, lineHeight } = StyleSheet.flatten(props.style) ?? {};
  const enlarged = {
    ...(fontSize && { fontSize: fontSize * scale }),
    ...(lineHeight && { lineHeight: lineHeight * scale }),
  };
  return { ...props, style: [props.style, enlarged] };
};

/** Enlarges all texts and text fields, also those of libraries, as phones do for customers who need larger text. */
const enlargeText = (textSize: number) => {
  const setScale = (window: { fontScale: number }) => {
    window.fontScale = textSize;
  };
  setScale(Dimensions.get('window'));
  Dimensions.addEventListener('change', ({ window }: { window: { fontScale: number } }) => setScale(window));

  for (const component of [Text, TextInput] as unknown as Component[]) {
    const { render } = component;
    component.render = (props, ref) => render(enlarge(props), ref);
  }
};

if (window.standInSettings?.textSize) enlargeText(window.standInSettings.textSize);
