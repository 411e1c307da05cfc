import { NOOP } from '@/core/config/noop';
import { ApiError } from '@/core/http/ApiError';
import type { Action } from '@/data/store/conventions/actions';
import type { ApiErrorPayload } from '@/data/store/conventions/apiCall';
import { type ChangeName, queryClient } from './queryClient';

/** Thunks don't throw: they resolve to their last action. Pass it here to get its error as an exception. */
export const throwFailure = (action?: Action) => {
  if (!action?.type.endsWith('_ERROR')) return;
  const { message, status = 0, errors, response } = action.payload as ApiErrorPayload;
  throw new ApiError(message, status, errors, response);
};

/**
 * For a change that is sent by a thunk of the store: if it fails, the app reacts as to any failed mutation. Pass the
 * result of `dispatch`. Never rejects.
 */
export const followThunk = async (change: ChangeName, request: Promise<Action | undefined>) => {
  const mutationFn = async () => throwFailure(await request);
  const mutation = queryClient.getMutationCache().build(queryClient, { mutationFn, meta: { change } });
  await mutation.execute(undefined).catch(NOOP);
};
