const HEX_COLOR = /^#?([\da-f]{2})([\da-f]{2})([\da-f]{2})$/i;

/** Returns black for anything but a six-digit hex colour, so that an invalid value can't crash a screen. */
export const hexToRgb = (color?: string) => {
  const [, ...pairs] = HEX_COLOR.exec(color ?? '') ?? [];
  const [red = 0, green = 0, blue = 0] = pairs.map((pair) => Number.parseInt(pair, 16));
  return [red, green, blue] as const;
};

export const withOpacity = (color: string | undefined, opacity: number) =>
  `rgba(${[...hexToRgb(color), opacity].join(', ')})`;
