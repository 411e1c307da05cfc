import type { ErrorTexts } from '@tolvik/common/ErrorTexts';
import type { RootState } from '@/data/store/store';

type LoadedSlice = { isLoading: boolean; isLoaded: boolean; errors: ErrorTexts };

const hasFailed = ({ isLoading, isLoaded, errors }: LoadedSlice) =>
  !isLoading && !isLoaded && Object.keys(errors).length > 0;

export const isLaunchComplete = ({ users, universes, config }: RootState) =>
  users.isReady && universes.isLoaded && config.isLoaded;

/** Only true after both requests have ended, so that two failures open a single dialog. */
export const hasLaunchFailed = ({ universes, config }: RootState) =>
  !universes.isLoading && !config.isLoading && (hasFailed(universes) || hasFailed(config));
