export const BORDER_RADIUS = 8;
export const BORDER_WIDTH = 3;

export const PADDING_BY_SIZE = { sm: 13, md: 20, lg: 20 };
export const ICON_SIZE = { sm: 13, md: 20, lg: 30 };
export const ICON_MARGIN_RIGHT_BY_SIZE = { sm: 5, md: 10, lg: 0 };
export const ICON_MARGIN_BOTTOM_BY_SIZE = { sm: 0, md: 0, lg: 10 };

export type SelectableCardSize = keyof typeof PADDING_BY_SIZE;
