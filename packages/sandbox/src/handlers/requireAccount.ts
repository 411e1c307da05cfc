import type { Account } from '../accounts.ts';
import { type Call, HttpError } from '../http/response.ts';
import { text } from '../http/text.ts';

/** The signed-in customer. Answers 401 if the request has no valid session. */
export const requireAccount = ({ account }: Call): Account => {
  if (account) return account;
  throw new HttpError(401, {
    error: text(
      'Vous devez vous connecter ou vous enregistrer pour continuer',
      'You need to sign in or sign up before continuing',
    ),
  });
};
