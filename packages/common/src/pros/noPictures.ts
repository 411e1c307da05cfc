import type { Config } from '../config';

/** In the place of the default pictures of pros, when the configuration has none. */
export const NO_PICTURES: Config['default_pro_profile_picture'] = { man: '', woman: '', dont_care: '' };
