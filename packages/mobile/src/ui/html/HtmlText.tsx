import RenderHTML, {
  defaultHTMLElementModels,
  type Element,
  type MixedStyleRecord,
} from '@native-html/render';
import { memo, useMemo } from 'react';
import { useWindowDimensions } from 'react-native';
import { openTextLink } from '@/integrations/browser/openAddress';
import { ignoreStrayTaps } from '@/ui/buttons/ignoreStrayTaps';
import { linkKeyboardProps } from '@/ui/buttons/keyboard';
import { colors } from '@/ui/tokens/colors';
import { fontMaker } from '@/ui/tokens/fonts';
import { addNonBreakingSpaces } from '@/ui/typography/addNonBreakingSpaces';

/** The texts come from pros and from the server, so they must not load files, run scripts or ask for input. */
const IGNORED_TAGS = new Set(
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

/** More space between the paragraphs and lists of short descriptions, and no bold texts. */
export const htmlViewStyle: MixedStyleRecord = {
  p: { marginBottom: 5 },
  ul: { marginBottom: 10 },
  b: { ...fontMaker({ family: 'WorkSans' }), paddingTop: 10 },
};

const isIgnored = (node: object) => IGNORED_TAGS.has((node as Element).name);
const ELEMENTS = { a: defaultHTMLElementModels.a.extend({ reactNativeProps: { text: linkKeyboardProps } }) };
const RENDERERS = {
  a: { onPress: ignoreStrayTaps((_: unknown, address: string) => openTextLink(address)) },
};
const VISITORS = {
  onText: (text: { data: string }) => {
    text.data = addNonBreakingSpaces(text.data);
  },
};
/** The renderer ignores all other fonts, and compares each name of a `fontFamily` separately. */
const FONTS = [baseStyle, bold].flatMap(({ fontFamily }) => fontFamily?.split(', ') ?? []);

type HtmlTextProps = {
  html: string;
  /** Styles by tag, added to the default styles. */
  tagStyles?: MixedStyleRecord;
};

/** Renders the texts, lists and links of HTML. Links open outside the app. */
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
      ignoreDomNode={isIgnored}
      domVisitors={VISITORS}
      customHTMLElementModels={ELEMENTS}
      renderersProps={RENDERERS}
    />
  );
});
