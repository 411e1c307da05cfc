const HEX_COLOR = /^#?([\da-f]{2})([\da-f]{2})([\da-f]{2})$/i;

/** Black when the text is no six-digit colour, so that a wrong value never stops a screen. */
export const hexToRgb = (color?: string) => {
  const [, ...pairs] = HEX_COLOR.exec(color ?? '') ?? [];
  const [red = 0, green = 0, blue = 0] = pairs.map((pair) => Number.parseInt(pair, 16));
  return [red, green, blue] as const;
};

export const withOpacity = (color: string | undefined, opacity: number) =>
  `rgba(${[...hexToRgb(color), opacity].join(', ')})`;
