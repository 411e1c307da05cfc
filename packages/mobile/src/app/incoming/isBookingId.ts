/**
 * Links and push notifications can be forged. The id becomes one segment of a request path, and must not point
 * elsewhere.
 */
export const isBookingId = (value: unknown): value is string =>
  typeof value === 'string' && /^[^/\\]+$/.test(value.trim()) && !['.', '..'].includes(value);
