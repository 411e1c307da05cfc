/**
 * Links and push notifications can be forged. The id becomes part of a request path, so reject slashes and dots that
 * would lead to another endpoint.
 */
export const isBookingId = (value: unknown): value is string =>
  typeof value === 'string' && /^[^/\\]+$/.test(value.trim()) && !['.', '..'].includes(value);
