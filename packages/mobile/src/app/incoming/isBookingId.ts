/** Anybody can write a link or a push: an id names one segment of an address, and no way out of it. */
export const isBookingId = (value: unknown): value is string =>
  typeof value === 'string' && /^[^/\\]+$/.test(value.trim()) && !['.', '..'].includes(value);
