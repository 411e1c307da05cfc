const REMOVED_FIELDS = new Set([
  'password',
  'sessionHash',
  'accessToken',
  'stripeClientSecret',
  'paymentIntentClientSecret',
  // Free text of the customer, such as the code of the front door.
  'address_details',
  'comments',
  'comment',
  'availabilities',
  // The catalogue at the time of a booking.
  'universeAtDate',
]);

/**
 * The state for error reports, without passwords, tokens, payment secrets and notes for the pro. Also without the
 * catalogue and the configuration, which are large and the same for all customers.
 */
export const removeSecrets = (state: object | undefined): object | null => {
  if (!state) return null;
  const reported = { ...state, universes: null, config: null };
  return JSON.parse(
    JSON.stringify(reported, (name, value) => (REMOVED_FIELDS.has(name) ? undefined : value)),
  );
};
