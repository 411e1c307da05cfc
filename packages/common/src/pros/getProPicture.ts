import type { Config } from '../config';
import type { ProAccount } from './types';

export type PicturedPro = Partial<Pick<ProAccount, 'gender' | 'profile_picture'>>;

/** The pro's own picture, or else the default picture for their gender. */
export const getProPicture = (
  pro: PicturedPro | null | undefined,
  defaults?: Config['default_pro_profile_picture'],
) => pro?.profile_picture || defaults?.[pro?.gender ?? 'dont_care'];
