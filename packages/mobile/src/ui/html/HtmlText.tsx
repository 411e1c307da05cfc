import RenderHTML, {
  defaultHTMLElementModels,
  type Element,
  type MixedStyleRecord,
} from '@native-html/render';
import { memo, useMemo } from 'react';
import { useWindowDimensions } from 'react-native';
import { openTextLink } from '@/integrations/browser/openAddress';
import { linkKeys } from '@/ui/buttons/linkKeys';
import { colors } from '@/ui/tokens/colors';
import { fontMaker } from '@/ui/tokens/fonts';
import { addNonBreakingSpaces } from '@/ui/typography/addNonBreakingSpaces';

/** Others write these texts: what draws, plays, runs or asks for input stays out. */
const LEFT_OUT = new Set(
  'img picture svg canvas video audio source track iframe frame object embed applet script style link meta base form input button select option textarea'.split(
    ' ',
  ),
);

const baseStyle = {
  ...fontMaker({ family: 'WorkSans' }),
  color: colors.ink100,
  fontSize: 15,
  lineHeight: 19.5,
};
const bold = fontMaker({ family: 'WorkSans', weight: 'bold' });
const TAG_STYLES: MixedStyleRecord = {
  b: bold,
  strong: bold,
  p: { marginTop: 0, marginBottom: 0 },
  a: { color: colors.primary100, textDecorationColor: colors.primary100 },
};

const isLeftOut = (node: object) => LEFT_OUT.has((node as Element).name);
const ELEMENTS = { a: defaultHTMLElementModels.a.extend({ reactNativeProps: { text: linkKeys } }) };
const RENDERERS = { a: { onPress: (_: unknown, address: string) => openTextLink(address) } };
/** The renderer takes no other, and reads a list of names one by one. */
const VISITORS = {
  onText: (text: { data: string }) => {
    text.data = addNonBreakingSpaces(text.data);
  },
};
const FONTS = [baseStyle, bold].flatMap(({ fontFamily }) => fontFamily?.split(', ') ?? []);

type HtmlTextProps = {
  html: string;
  /** The look of each tag, over that of running text. */
  tagStyles?: MixedStyleRecord;
};

/** Draws a text written in HTML: only its words, lists and emphasis. Its links open outside the app. */
export const HtmlText = memo(function HtmlText({ html, tagStyles }: HtmlTextProps) {
  const { width } = useWindowDimensions();
  const source = useMemo(() => ({ html }), [html]);
  const styles = useMemo(() => ({ ...TAG_STYLES, ...tagStyles }), [tagStyles]);
  return (
    <RenderHTML
      source={source}
      contentWidth={width}
      baseStyle={baseStyle}
      tagsStyles={styles}
      systemFonts={FONTS}
      enableCSSInlineProcessing={false}
      enableExperimentalMarginCollapsing
      ignoreDomNode={isLeftOut}
      domVisitors={VISITORS}
      customHTMLElementModels={ELEMENTS}
      renderersProps={RENDERERS}
    />
  );
});
