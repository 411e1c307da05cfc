/*
 * Turns a rich text field into React nodes. Unusable input ends in a warning and renders nothing.
 * Otherwise `serialize` walks the blocks and calls the renderer that `serializerWithStyle` builds
 * from the styles, the link handler and the custom serializers.
 */
import type { RichTextField } from '@prismicio/client';
import { serialize } from '@prismicio/client/richtext';
import type { ComponentType, ReactNode } from 'react';
import type { RichTextLink } from './HoverableLink';
import {
  computeStyles,
  type RichTextStyles,
  type Serializers,
  serializerWithStyle,
} from './serializerWithStyle';

/**
 * Wider than the field type of the client, so that callers can pass an absent field without
 * checking it first.
 */
export type RichTextValue = RichTextField | null | undefined | '';

type RichTextProps = {
  richText: RichTextValue;
  defaultStyle?: Parameters<typeof computeStyles>[0];
  styles?: RichTextStyles;
  ContainerComponent?: ComponentType<{ children?: ReactNode }>;
  /** Called instead of opening the link outside the app. */
  onLinkPress?: (link: RichTextLink) => void;
  serializers?: Serializers;
};

/** Renders rich text in the format of the CMS. */
export function RichText({
  richText,
  defaultStyle,
  styles,
  ContainerComponent,
  onLinkPress,
  serializers,
}: RichTextProps) {
  if (!richText) {
    console.warn("Prop 'render' was not specified in 'RichTextComponent'.");
    return null;
  }
  // An empty array passes both checks and simply gives no content.
  if (!Array.isArray(richText)) {
    console.warn(`Rich text argument should be an Array. Received ${typeof richText}`);
    return null;
  }
  // The CMS can leave `spans` out, and the serializer would throw.
  const blocks = (richText as { spans?: unknown }[]).map((block) => ({ ...block, spans: block.spans ?? [] }));
  const content = serialize<ReactNode>(
    blocks as [],
    serializerWithStyle(computeStyles(defaultStyle, styles), onLinkPress, serializers),
  );
  return ContainerComponent ? <ContainerComponent>{content}</ContainerComponent> : content;
}
