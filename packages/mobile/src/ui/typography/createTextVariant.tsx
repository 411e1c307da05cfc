import { StandardText, type StandardTextProps } from './StandardText';

type VariantStyle = Pick<StandardTextProps, 'fontSize' | 'fontWeight' | 'lineHeight'>;

/**
 * The styles of the variant override the props of the caller, so that all texts keep to the type scale. `maxScale`
 * limits how much phones enlarge the text.
 */
export const createTextVariant =
  (variantStyle: VariantStyle, maxScale?: number) =>
  ({ maxFontSizeMultiplier = maxScale, ...props }: StandardTextProps) => (
    <StandardText {...props} {...variantStyle} maxFontSizeMultiplier={maxFontSizeMultiplier} />
  );
