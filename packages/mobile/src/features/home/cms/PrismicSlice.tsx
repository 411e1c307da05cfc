import { PrismicRichText } from './richText/PrismicRichText';
import type { RichTextValue } from './richText/RichText';

export type Slice = {
  slice_type: string;
  primary?: { rich_text?: RichTextValue; label?: string; type?: string };
};

/** A part of an article. Renders nothing for a type that this version of the app does not support. */
export const PrismicSlice = ({ element }: { element?: Slice }) =>
  element?.slice_type === 'slice_rich_text' ? (
    <PrismicRichText richText={element.primary?.rich_text} />
  ) : null;
