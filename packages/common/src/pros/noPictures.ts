import type { Config } from '../config';

/** A fallback if the server's configuration has no default pictures of pros. */
export const NO_PICTURES: Config['default_pro_profile_picture'] = { man: '', woman: '', dont_care: '' };
