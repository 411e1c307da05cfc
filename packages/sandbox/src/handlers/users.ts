import { ADDRESS_FIELDS, PLACE_FIELDS } from '../address.ts';
import { getBodyObject, getText } from '../http/body.ts';
import { type Handlers, HttpError, invalid, respond } from '../http/response.ts';
import { text } from '../http/text.ts';
import { pick } from '../pick.ts';
import { createAccount } from './createAccount.ts';
import { requireAccount } from './requireAccount.ts';
import { toUser } from './toUser.ts';
import { EMAIL_INVALID, EMAIL_TAKEN, getProfileErrors, isEmail } from './userChecks.ts';

const SHORTEST_PASSWORD = 6;

const DEVICE_FIELDS = ['one_signal_user_id', 'app_version', 'device_os', 'device_os_version', 'device_model'];

/** Changes to other fields are ignored. */
const EDITABLE_FIELDS = [
  'salutation',
  'first_name',
  'last_name',
  'email',
  'phone',
  'date_of_birth',
  'company',
  ...ADDRESS_FIELDS,
];

export const users: Handlers = {
  'GET /user': (call) => toUser(requireAccount(call), call.state),

  'POST /user': (call) => {
    const form = getBodyObject(call, 'user');
    const password = getText(form, 'password');
    if (password.length < SHORTEST_PASSWORD) {
      throw invalid(text('Le mot de passe est trop court', 'The password is too short'));
    }
    const account = createAccount(call, form, password);
    return respond(201, toUser(account, call.state), {
      authorization: call.state.accounts.openSession(account),
    });
  },

  'PUT /user': (call) => {
    const account = requireAccount(call);
    const { user } = account;
    const sent = getBodyObject(call, 'user');
    account.device = { ...account.device, ...pick(sent, DEVICE_FIELDS) };

    const edited = pick(sent, EDITABLE_FIELDS);
    if (Object.keys(edited).length === 0) return { data: toUser(account, call.state) };

    const profile = { ...user, ...edited };
    const errors = getProfileErrors(profile, call.state, user.country_code, user.email);
    if (
      toUser(account, call.state).has_pending_orders &&
      PLACE_FIELDS.some((field) => profile[field] !== user[field])
    ) {
      errors.push(
        text(
          'Votre adresse ne peut pas changer tant que vous avez une réservation en cours',
          'Your address cannot change while you have a booking under way',
        ),
      );
    }
    if (errors.length > 0) throw new HttpError(422, { errors });
    account.user = profile;
    return { data: toUser(account, call.state) };
  },

  'DELETE /user': (call) => {
    call.state.accounts.remove(requireAccount(call));
    return { data: {} };
  },

  'POST /user/email_exists': (call) => {
    const email = getText(getBodyObject(call, 'user'), 'email');
    if (!isEmail(email)) throw invalid(EMAIL_INVALID);
    if (call.state.accounts.findByEmail(email)) throw invalid(EMAIL_TAKEN);
    return {};
  },

  'POST /passwords': (call) => {
    if (!isEmail(getText(getBodyObject(call, 'user'), 'email'))) throw invalid(EMAIL_INVALID);
    return {
      message: text(
        'Si cet e-mail correspond à un compte, vous recevrez un lien dans quelques minutes.',
        'If this email address has an account, you will receive a link in a few minutes.',
      ),
    };
  },
};
