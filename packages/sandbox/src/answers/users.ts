import type { Answers } from '../http/answer.ts';
import { signedIn } from './signedIn.ts';

export const users: Answers = {
  'GET /user': (call) => signedIn(call).user,
};
