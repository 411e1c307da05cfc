import { formatSalutation, formatStringListWithSeparator } from '@tolvik/common/format/words';
import { GENDERS } from '@tolvik/common/genders';
import { translate } from '@tolvik/common/texts/translate';

const t = translate('inputs');

type FieldName = 'salutation' | 'first_name' | 'last_name' | 'phone' | 'email' | 'address' | 'password';

const getLabel = (name: FieldName) => {
  if (name === 'salutation') {
    const salutations = GENDERS.map(({ value }) => formatSalutation(value));
    return formatStringListWithSeparator(salutations, { separator: 'or' });
  }
  // The placeholder of the address can be an example.
  return t(name === 'address' ? '.address.label' : `.${name}.placeholder`).trim();
};

/**
 * Explains why a form can't be sent yet, although its end is filled in: the skipped fields may have scrolled out of
 * sight. Takes the fields from top to bottom. Returns an empty text if none was skipped.
 */
export const describeSkippedFields = (fields: readonly { name: FieldName; isValid: boolean }[]) => {
  const lastValid = fields.findLastIndex(({ isValid }) => isValid);
  const skipped = fields.filter(({ isValid }, index) => !isValid && index < lastValid);
  if (skipped.length === 0) return '';
  return t('.skipped_fields', { fields: skipped.map(({ name }) => getLabel(name)).join(', ') });
};
