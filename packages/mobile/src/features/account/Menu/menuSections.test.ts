import { type Country, setCurrentCountry } from '@tolvik/common/country';
import type { Membership } from '@tolvik/common/user';
import type { User } from '@/data/session/user';
import { getMenuSections } from './menuSections';

const HELP = 'help_center contact_us rating';
const FRENCH_PARAMETERS = 'payment_methods personal_information administrative_documents';
const BRITISH_PARAMETERS = 'payment_methods personal_information';

it.each<[Country, Membership['origin'] | undefined, boolean, string[]]>([
  ['FR', undefined, true, ['sponsorship gift_card', FRENCH_PARAMETERS, HELP]],
  ['FR', 'paid', false, ['membership_management sponsorship gift_card', FRENCH_PARAMETERS, HELP]],
  ['FR', 'recurrent', true, ['membership_management sponsorship gift_card', FRENCH_PARAMETERS, HELP]],
  ['FR', 'recurrent', false, ['sponsorship gift_card', FRENCH_PARAMETERS, HELP]],
  ['GB', undefined, true, [BRITISH_PARAMETERS, HELP]],
  ['GB', 'paid', false, ['membership_management', BRITISH_PARAMETERS, HELP]],
  ['GB', 'recurrent', false, [BRITISH_PARAMETERS, HELP]],
])(
  'shows the right entries in %s (membership: %s, cleaning club open: %s)',
  (country, origin, isOpen, expected) => {
    setCurrentCountry(country);
    const user = { email: 'ada@tolvik.test', membership: origin && { origin } } as User;
    const sections = getMenuSections({ user, isCleaningClubOpen: isOpen });
    expect(sections.map(({ entries }) => entries.map(({ name }) => name).join(' '))).toEqual(expected);
  },
);
