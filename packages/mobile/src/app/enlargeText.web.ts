import { createContext, createElement, type ReactNode, use } from 'react';
import { Dimensions, StyleSheet, Text, TextInput, type TextInputProps, type TextProps } from 'react-native';

type Props = TextProps | TextInputProps;
/** What `forwardRef` returns. */
type Component = { render: (props: Props, ref: unknown) => ReactNode };

/** Nested texts inherit the limit. */
const Limit = createContext(Number.POSITIVE_INFINITY);

const enlarge = (props: Props, scale: number, defaultSize?: number): Props => {
  const { fontSize = defaultSize, lineHeight } = StyleSheet.flatten(props.style) ?? {};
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

  const enlargeComponent = (component: Component, defaultSize?: number) => {
    const { render } = component;
    component.render = (props, ref) => {
      const inherited = use(Limit);
      const limit = props.allowFontScaling === false ? 1 : props.maxFontSizeMultiplier || inherited;
      const enlarged = enlarge(props, Math.min(textSize, limit), defaultSize);
      return createElement(Limit, { value: limit }, render(enlarged, ref));
    };
  };
  enlargeComponent(Text as unknown as Component);
  enlargeComponent(TextInput as unknown as Component, 14);
};

if (window.standInSettings?.textSize) enlargeText(window.standInSettings.textSize);
