/*
 * Serves web pages, a PDF guide and the font of the app. Text pages come from `PAGES` in the
 * language of the call, and an unknown name gives a 404 page. The billing portal and the survey
 * need no scripts: their forms post back with a query string that names the member or the order.
 * The POST handlers then update the shared state before they render the answer.
 */
import { createRequire } from 'node:module';
import { dirname } from 'node:path';
import type { Language } from '@tolvik/common/country';
import { escapeHtml, htmlResponse } from '../documents/page.ts';
import { pdfResponse } from '../documents/pdf.ts';
import { createEvents } from '../events/events.ts';
import { readFolder } from '../http/files.ts';
import { type Call, type Handlers, respond } from '../http/response.ts';
import { text } from '../http/text.ts';
import { leaveClub } from '../membership.ts';
import { PAGES } from '../records/pages.ts';
import { findPro } from '../records/pros.ts';

const show = (name: string, language: Language) => {
  // `hasOwn` limits the lookup to real pages. A name such as "constructor" would otherwise find a
  // property that every object inherits.
  const found = Object.hasOwn(PAGES, name) ? PAGES[name] : undefined;
  if (!found) return htmlResponse(language, '404', '', 404);
  const paragraphs = found.paragraphs.map((paragraph) => `<p>${paragraph[language]}</p>`);
  return htmlResponse(language, found.title[language], paragraphs.join(''));
};

/**
 * Finds the account by the `member` parameter alone, so the portal works without a session, on the
 * GET and the POST alike.
 */
const findMember = ({ query, state }: Call) => state.accounts.findByMembership(String(query.member));

/** Stands in for the payment service's billing portal, where members manage their subscription. */
const showBillingPortal = (call: Call) => {
  const say = (fr: string, en: string) => text(fr, en)[call.language];
  const exit = String(call.query.exit_url ?? '');
  // Only an http or https address becomes a link; with anything else, or nothing, the page has no
  // way back. Escaping keeps a quote in the address from ending the `href` attribute.
  const link = /^https?:\/\//.test(exit)
    ? `<a class="main" href="${escapeHtml(exit)}">${say('Retour à Tolvik', 'Back to Tolvik')}</a>`
    : '';
  // The form has no action, so the browser posts it to the current URL. That keeps `member` and
  // `exit_url` in the query string, which the POST handler needs to find the member and to show
  // the link again.
  const state = findMember(call)
    ? `<p>${say('Abonnement en cours', 'You are subscribed')}</p>
      ${link}<form method="post"><button>${say('Résilier', 'End my subscription')}</button></form>`
    : `<p>${say('Aucun abonnement', 'No subscription')}</p>${link}`;
  return htmlResponse(call.language, 'Tolvik Club', state);
};

const showSurvey = ({ language, query }: Call) => {
  const order = escapeHtml(String(query.order));
  // Each button overrides the form's target with a relative query string, so the path stays the
  // same. For order `abc`, the second button posts to `/pages/survey?order=abc&rate=4`.
  const answers = [5, 4, 3, 2, 1].map(
    (rate) => `<button formaction="?order=${order}&rate=${rate}">${rate}/5</button>`,
  );
  return htmlResponse(
    language,
    text('Comment s’est passé votre rendez-vous ?', 'How was your appointment?')[language],
    `<p>${text('Votre avis aide les autres clients à choisir.', 'Your review helps other customers to choose.')[language]}</p>
    <form method="post">${answers.join('')}</form>`,
  );
};

export const pages: Handlers = {
  /** The font of the app, from its package. */
  'GET /fonts/*': async ({ params: { rest = '' } }) => {
    // Resolves the package from the working directory of the process, so the server must be
    // started where `node_modules` with the font can be reached.
    const { resolve } = createRequire(`${process.cwd()}/`);
    // Resolving `package.json` is a way to get the folder of the package, wherever it is
    // installed.
    const folder = dirname(resolve('@expo-google-fonts/work-sans/package.json'));
    return (await readFolder(folder, rest)) ?? respond(404, { error: `There is no font ${rest}` });
  },

  'GET /pages/:name': ({ params: { name = '' }, language }) => show(name, language),

  // Pages of the web site whose paths are fixed in the app.
  'GET /conditions-generales': ({ language }) => show('terms', language),
  'GET /politique-confidentialite': ({ language }) => show('privacy', language),
  'GET /carte-cadeau/acheter': ({ language }) => show('gift-card', language),

  // The next steps after a request for regular childcare.
  'GET /tolvik/presentation-garde-d-enfants-tolvik': ({ language }) => show('childcare-meeting', language),
  'GET /zs/nanny': ({ language }) => show('nanny-survey', language),

  'GET /pages/cleaning-guide.pdf': ({ language }) =>
    language === 'fr'
      ? pdfResponse('Guide du ménage', [
          '1. Préparer les produits',
          '2. Dégager le sol',
          '3. Dire ses priorités',
        ])
      : pdfResponse('Cleaning guide', [
          '1. Have the products ready',
          '2. Clear the floor',
          '3. Say what matters most',
        ]),

  'GET /pros/:id': ({ params: { id = '' }, language }) => {
    const pro = findPro(id);
    return pro
      ? htmlResponse(language, pro.first_name, `<p>${pro.intro[language]}</p>`)
      : htmlResponse(language, '404', '', 404);
  },

  'GET /pages/survey': showSurvey,
  'POST /pages/survey': ({ language, query, state }) => {
    // Uses the same events as the developer's trigger route, so a rating from this page has the
    // same effect as one triggered by hand.
    createEvents(state).sessionIsRated(String(query.order), String(query.rate));
    return htmlResponse(
      language,
      text('Merci pour votre avis !', 'Thank you for your review!')[language],
      '',
    );
  },

  'GET /pages/billing-portal': showBillingPortal,
  'POST /pages/billing-portal': (call) => {
    const member = findMember(call);
    // Does nothing when no member is found, so sending the form a second time after leaving just
    // shows the page again.
    if (member) leaveClub(call.state, member);
    // Rendered after the change, and with a new lookup of the member, so that the page shows the
    // current state.
    return showBillingPortal(call);
  },
};
