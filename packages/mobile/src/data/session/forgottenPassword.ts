import { password } from '@/data/endpoints/session';
import { createAction } from '@/data/store/conventions/actions';
import { apiCall } from '@/data/store/conventions/apiCall';
import { PASSWORD_RESET, PASSWORD_RESET_INIT } from '@/data/store/slices/users/actionTypes';

export const initForgottenPassword = () => createAction(PASSWORD_RESET_INIT);
export const forgottenPassword = (fields: { email: string }) =>
  apiCall(PASSWORD_RESET, () => password.create(fields));
