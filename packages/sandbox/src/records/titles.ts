import type { UniverseReference } from '@tolvik/common/catalogue/references';
import { type Text, text } from '../http/text.ts';
import type { Pro } from './pros.ts';

const JOBS: Record<UniverseReference, Record<Pro['gender'], Text>> = {
  cleaning: { man: text('Aide ménager', 'Cleaner'), woman: text('Aide ménagère', 'Cleaner') },
  childcare: { man: text('Garde d’enfants', 'Nanny'), woman: text('Nounou', 'Nanny') },
  massage: { man: text('Masseur', 'Massage therapist'), woman: text('Masseuse', 'Massage therapist') },
  haircut: { man: text('Coiffeur', 'Hairdresser'), woman: text('Coiffeuse', 'Hairdresser') },
  beauty: { man: text('Esthéticien', 'Beautician'), woman: text('Esthéticienne', 'Beautician') },
  sports_coaching: {
    man: text('Coach sportif', 'Fitness coach'),
    woman: text('Coach sportive', 'Fitness coach'),
  },
};

export const jobTitle = (universe: UniverseReference, gender: Pro['gender']) => JOBS[universe][gender];

const UNIVERSES: Record<UniverseReference, Text> = {
  cleaning: text('Ménage', 'Cleaning'),
  childcare: text('Garde d’enfants', 'Childcare'),
  massage: text('Massage', 'Massage'),
  haircut: text('Coiffure', 'Haircut'),
  beauty: text('Beauté', 'Beauty'),
  sports_coaching: text('Coaching sportif', 'Fitness coaching'),
};

export const universeTitle = (universe: UniverseReference) => UNIVERSES[universe];
