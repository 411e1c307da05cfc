import { colors } from '@/ui/tokens/colors';

type HighlightCardColors = {
  card: string;
  /** By default, the primary gradient. */
  gradient?: string;
  icon: string;
  text: string;
  nextIcon: string;
};

export const HIGHLIGHT_CARD_COLORS_BY_TYPE = {
  primary: {
    card: colors.transparent,
    icon: colors.white100,
    text: colors.white100,
    nextIcon: colors.white100,
  },
  transparent: {
    card: colors.whiteAlpha50,
    gradient: colors.transparent,
    icon: colors.primary100,
    text: colors.ink100,
    nextIcon: colors.ink100,
  },
} satisfies Record<string, HighlightCardColors>;

export type HighlightCardType = keyof typeof HIGHLIGHT_CARD_COLORS_BY_TYPE;

export const getHighlightCardColors = (type: HighlightCardType): HighlightCardColors =>
  HIGHLIGHT_CARD_COLORS_BY_TYPE[type];
