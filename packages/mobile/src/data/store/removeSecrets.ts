const REMOVED_FIELDS = new Set([
  'password',
  'sessionHash',
  'accessToken',
  // Free text of the customer, such as the code of the front door.
  'address_details',
  'comments',
  'comment',
  'availabilities',
  // The catalogue at the time of a booking.
  'universeAtDate',
]);

/** Error reports ask for the state after each action, which usually changes only one slice. */
const cleanedSlices = new WeakMap<object, object>();

const cleanSlice = (slice: object) => {
  const cleaned: object =
    cleanedSlices.get(slice) ??
    JSON.parse(JSON.stringify(slice, (name, value) => (REMOVED_FIELDS.has(name) ? undefined : value)));
  cleanedSlices.set(slice, cleaned);
  return cleaned;
};

/**
 * The state for error reports, without passwords, tokens, payment secrets and notes for the pro. Also without the
 * catalogue and the configuration, which are large and the same for all customers.
 */
export const removeSecrets = (state: Record<string, object> | undefined) => {
  if (!state) return null;
  const { universes, config, ...customerState } = state;
  const slices = Object.entries(customerState).map(([name, slice]) => [name, cleanSlice(slice)]);
  return { ...Object.fromEntries(slices), universes: null, config: null };
};
