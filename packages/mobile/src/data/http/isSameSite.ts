const readOrigin = (address: string) => {
  try {
    return new URL(address).origin;
  } catch {
    return undefined;
  }
};

export const isSameSite = (address: string, other: string) => {
  const origin = readOrigin(address);
  return origin !== undefined && origin === readOrigin(other);
};
