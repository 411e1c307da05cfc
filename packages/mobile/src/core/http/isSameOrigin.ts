const readOrigin = (url: string) => {
  try {
    return new URL(url).origin;
  } catch {
    return undefined;
  }
};

export const isSameOrigin = (url: string, other: string) => {
  const origin = readOrigin(url);
  return origin !== undefined && origin === readOrigin(other);
};
