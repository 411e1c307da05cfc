import { PrismicRichText } from './richText/PrismicRichText';
import type { RichTextValue } from './richText/RichText';

export type Slice = {
  slice_type: string;
  primary?: { rich_text?: RichTextValue; label?: string; type?: string };
};

/** A part of an article. Kinds that this version does not know are left out. */
export const PrismicSlice = ({ element }: { element?: Slice }) =>
  element?.slice_type === 'slice_rich_text' ? (
    <PrismicRichText richText={element.primary?.rich_text} />
  ) : null;
