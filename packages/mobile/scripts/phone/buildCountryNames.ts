/**
 * Writes the names of the countries that have a calling code: `node packages/mobile/scripts/phone/buildCountryNames.ts`.
 * The phone's engine does not know them in every language, as Node does.
 */
import { writeFileSync } from 'node:fs';
import path from 'node:path';
import { getCountries } from 'libphonenumber-js/min';

const OUTPUT = path.join(import.meta.dirname, '../../src/ui/inputs/phone/countryNames.ts');

const french = new Intl.DisplayNames('fr', { type: 'region' });
const english = new Intl.DisplayNames('en-GB', { type: 'region' });

const quote = (text = '') => JSON.stringify(text.replaceAll('’', "'"));
const lines = getCountries()
  .sort()
  .map((code) => `  ${code}: { fr: ${quote(french.of(code))}, en: ${quote(english.of(code))} },`);

writeFileSync(
  OUTPUT,
  `/** Made by scripts/phone/buildCountryNames.ts. */\nexport const countryNames = {\n${lines.join('\n')}\n};\n`,
);
