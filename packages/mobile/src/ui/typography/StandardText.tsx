import { parseText } from '@tolvik/common/format/text';
import { translate } from '@tolvik/common/texts/translate';
import { Children, memo, type ReactNode } from 'react';
import { Text as NativeText, PixelRatio, type TextProps } from 'react-native';
import { ignoreStrayTaps } from '@/ui/buttons/ignoreStrayTaps';
import { colors } from '@/ui/tokens/colors';
import { type FontWeight, fontMaker } from '@/ui/tokens/fonts';
import { addNonBreakingSpaces } from './addNonBreakingSpaces';
import { getLabelProps } from './getLabelProps';
import { getDefaultTextStyle, textStyles } from './textStyles';

export const BASE_FONT_SIZE = 15;
const DEFAULT_LINE_HEIGHT = 1.3333;

export type StandardTextProps = TextProps & {
  color?: string;
  fontSize?: number;
  lineHeight?: number;
  fontWeight?: FontWeight;
  centered?: boolean;
  strikedOut?: boolean;
  underlined?: boolean;
};

const t = translate('components.struck_out_text');

const boldStyle = fontMaker({ family: 'WorkSans', weight: 'bold' });

type TextRun = { content: ReactNode; bold: boolean };

/** Bold text may start in one child and end in a later one, with links or values in between. */
const parseChildren = (children: ReactNode): TextRun[] => {
  let isBold = false;
  return Children.toArray(children).flatMap((child): TextRun[] => {
    if (typeof child !== 'string' && typeof child !== 'number') return [{ content: child, bold: false }];
    const text = isBold ? `**${child}` : `${child}`;
    isBold = text.split('**').length % 2 === 0;
    return parseText(text).map((run) => ({ content: addNonBreakingSpaces(run.text), bold: run.bold }));
  });
};

/** The base of all texts of the app. Renders the parts between "**" in bold. */
export const StandardText = memo(function StandardText({
  children,
  color = colors.ink100,
  fontSize = BASE_FONT_SIZE,
  lineHeight,
  fontWeight = 'regular',
  centered = false,
  strikedOut = false,
  underlined = false,
  numberOfLines,
  onPress,
  style,
  ...others
}: StandardTextProps) {
  const runs = parseChildren(children);
  const isAllBold = runs.length > 0 && runs.every((run) => run.bold);

  return (
    <NativeText
      // Avoids a single word on the last line.
      lineBreakStrategyIOS="push-out"
      {...(strikedOut && typeof children === 'string' && getLabelProps(t('.a11y_label', { text: children })))}
      {...others}
      // Enlarged text needs more lines for the same words.
      numberOfLines={numberOfLines && Math.ceil(numberOfLines * PixelRatio.getFontScale())}
      onPress={onPress && ignoreStrayTaps(onPress)}
      style={[
        getDefaultTextStyle({ weight: isAllBold ? 'bold' : fontWeight }),
        { color, fontSize, lineHeight: lineHeight || fontSize * DEFAULT_LINE_HEIGHT },
        centered && textStyles.centered,
        strikedOut && textStyles.strikedOut,
        underlined && textStyles.underlined,
        style,
      ]}
    >
      {runs.map(({ content, bold }, index) =>
        bold && !isAllBold ? (
          // biome-ignore lint/suspicious/noArrayIndexKey: a run has no id, only its position.
          <NativeText key={index} style={boldStyle}>
            {content}
          </NativeText>
        ) : (
          content
        ),
      )}
    </NativeText>
  );
});
