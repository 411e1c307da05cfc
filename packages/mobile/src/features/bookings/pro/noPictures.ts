import type { Config } from '@tolvik/common/config';

/** In the place of the default pictures of pros, as long as there is no configuration. */
export const NO_PICTURES: Config['default_pro_profile_picture'] = { man: '', woman: '', dont_care: '' };
