import { escapeHtml, htmlResponse } from '../documents/page.ts';
import { type Call, type Handlers, HttpError, respond } from '../http/response.ts';
import { text } from '../http/text.ts';
import { sessionCookie } from './sessions.ts';

const ROOT = '/customer-area/credit-impot-instantane';

/** The browser build sends the session in the URL, because an iframe can't send a cookie header as phones do. */
const sessionOf = ({ headers, query }: Call) =>
  /(?:^|;\s*)_tolvik_session=([\w-]+)/.exec(String(query.cookie ?? headers.cookie ?? ''))?.[1] ?? '';

/** The customer whose web session was opened by POST /session. */
const visitor = (call: Call) => call.state.accounts.findByWebSession(sessionOf(call));

/** Sends messages to the app: through the web view on phones, to the parent page in browsers. */
const SCRIPT = `<script>
const tell = (message) => window.ReactNativeWebView
  ? window.ReactNativeWebView.postMessage(message)
  : window.parent.postMessage(message, '*');
const activate = async () => {
  const response = await fetch('${ROOT}/activation' + location.search, { method: 'POST' });
  if (response.ok) tell('instant_tax_credit_opt_in');
  else document.querySelector('[role=alert]').textContent = (await response.json()).error;
};
</script>`;

const CARE = {
  cleaning: text('vos heures de ménage', 'your cleaning'),
  childcare: text('la garde de vos enfants', 'your childcare'),
};

const findCare = ({ state, query }: Call) => {
  const request = state.potentials.find(({ public_id }) => public_id === query.potential_public_id);
  return CARE[request?.details.universe === 'childcare' ? 'childcare' : 'cleaning'];
};

export const customerArea: Handlers = {
  [`GET ${ROOT}/comment-ca-marche`]: (call) => {
    const say = (fr: string, en: string) => text(fr, en)[call.language];
    const name = visitor(call)?.user.first_name;
    const care = findCare(call);
    const { status, body, headers } = htmlResponse(
      call.language,
      say('L’avance immédiate du crédit d’impôt', 'The instant tax credit'),
      `${name ? `<p>${say('Bonjour', 'Hello')} ${escapeHtml(name)},</p>` : ''}<p>${say(
        `Ne payez que la moitié de ${care.fr} : l’État avance le reste.`,
        `Pay only half of ${care.en}: the state advances the rest.`,
      )}</p><p role="alert"></p>
      <button class="main" onclick="activate()">${say('Activer l’avance immédiate', 'Switch it on')}</button>
      <button onclick="tell('instant_tax_credit_opt_out')">${say('Non merci', 'No thanks')}</button>
      <button onclick="tell('instant_tax_credit_government_info')">${say('En savoir plus', 'Find out more')}</button>
      <button onclick="tell('instant_tax_credit_urssaf_account_activation')">${say('Mon compte Urssaf', 'My Urssaf account')}</button>
      ${SCRIPT}`,
    );
    // The app sends the session only when it loads the page. The page's own requests need it as a cookie.
    return respond(
      status,
      body,
      name ? { ...headers, 'set-cookie': sessionCookie(sessionOf(call)) } : headers,
    );
  },

  [`POST ${ROOT}/activation`]: (call) => {
    const account = visitor(call);
    if (!account) {
      throw new HttpError(401, { error: text('Votre session a expiré', 'Your session has expired') });
    }
    account.user.tolvik_care_pairing_initialized = true;
    return {};
  },
};
