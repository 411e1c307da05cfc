/*
 * Takes childcare requests from the choice of children to the booking or the summary, for both
 * regular and occasional care. Every test opens its app through open, which adds helpers that
 * compare two views of a request: getSentRequest reads the body that the app sent, and
 * getNewRequests reads what the sandbox stored. The shared steps receive this whole object and
 * leave the app on the next screen, so they must be called in screen order. Page time is
 * controlled by a fake clock, which tests move forward when a button has to accept a second press.
 */
import assert from 'node:assert/strict';
import { after, afterEach, describe, it } from 'node:test';
import { findBooking } from '@tolvik/sandbox/findBooking';
import { createActions } from './actions.ts';
import { BASKETS } from './baskets.ts';
import { closeApps, closeBrowser, FRENCH_CUSTOMER, openApp } from './openApp.ts';

afterEach(closeApps);
after(closeBrowser);

const open = async (options: Parameters<typeof openApp>[0] = {}) => {
  // The options come last, so an explicit "customer: undefined" replaces the default and opens the
  // app signed out.
  const app = await openApp({ customer: FRENCH_CUSTOMER, ...options });
  const { page, sandbox } = app;
  const { potentials } = sandbox.state;
  // Counted once the app is open, so getNewRequests leaves out the bookings that the sandbox
  // started with. It slices the same array later, which works because the sandbox appends to it.
  const before = potentials.length;
  return {
    ...app,
    ...createActions(page),
    next: page.getByRole('button', { name: 'Suivant', exact: true }),
    pickTime: (field: string, time: string) => page.getByLabel(field, { exact: true }).selectOption(time),
    getNewRequests: () => potentials.slice(before).map(({ details }) => details),
    /** The body of the latest booking request. */
    getSentRequest: () => {
      // The latest match matters when an earlier attempt was refused. Without any request the
      // helper returns an empty object, so an assertion on a field fails with a readable
      // difference instead of an exception.
      const sent = sandbox.requests.findLast(
        ({ method, path }) => method === 'POST' && path === '/customer/potentials',
      );
      return (sent?.body as { potential: Record<string, unknown> } | undefined)?.potential ?? {};
    },
    /** The URLs that the app opened in the browser. */
    getOpenedPages: () =>
      page.evaluate(() =>
        (window.standIns?.calls ?? [])
          .filter(({ service, operation }) => service === 'browser' && operation === 'open')
          .map(({ args }) => String(args[0])),
      ),
  };
};

type App = Awaited<ReturnType<typeof open>>;

/**
 * Expects the child selection screen and ends on ChildcarePrestations, where the caller picks
 * regular or occasional care.
 */
const chooseChildren = async ({ arriveAt, choose, goOnTo }: App) => {
  await arriveAt('ChildcareChildSelection');
  await choose('2');
  await choose('3 à 5 ans');
  await goOnTo('ChildcarePrestations');
};

describe('regular childcare', () => {
  // A new slot starts as 16:30 to 19:00, so only Wednesday's times are changed. The last step is a
  // plain press without a route, because the next screen depends on the customer: the allowance if
  // signed in, the sign-up choice if not.
  const askForThreeDays = async (app: App) => {
    const { page, press, arriveAt, pickTime } = app;
    await chooseChildren(app);
    await press(/^Garde régulière/);
    await arriveAt('ChildcareRecurrentAppointmentSchedules');
    for (const day of ['lundi', 'mercredi', 'vendredi']) await press(`Ajouter un créneau le ${day}`);
    await pickTime('Début du créneau 1 du mercredi', '14:15');
    await pickTime('Fin du créneau 1 du mercredi', '18:00');
    await page.getByLabel('Précisions').fill('Une semaine sur deux');
    await press('Suivant');
  };
  const getNewHours = ({ getNewRequests }: App) =>
    getNewRequests().map(({ schedules = [] }) =>
      schedules.map(({ weekday, starts_at, ends_at }) => `${weekday} ${starts_at} ${ends_at}`),
    );
  const THREE_DAYS = ['monday 16:30 19:00', 'wednesday 14:15 18:00', 'friday 16:30 19:00'];

  it('is requested with the household’s income', async () => {
    const app = await open();
    const { page, press, choose, arriveAt, goOnTo } = app;
    await press("Garde d'enfants");
    await press(/Rue des Martyrs/);
    await arriveAt('PreviousPros');
    await press(/laisser Tolvik choisir/);
    await askForThreeDays(app);
    await arriveAt('ChildcareAllowance');
    await choose('Je vis en couple');
    await choose(/^Moins de/);
    await page.getByText(/Nous estimons/).waitFor();
    await goOnTo('ChildcareRecurrentSummary');
    assert.deepEqual(getNewHours(app), [THREE_DAYS]);
    const { marital_status, income_level, availabilities, duration } = app.getSentRequest();
    assert.deepEqual([marital_status, income_level], ['couple', 'low']);
    // The duration is the weekly total in minutes: 150 on Monday, 225 on Wednesday (14:15 to
    // 18:00) and 150 on Friday make 525.
    assert.deepEqual([availabilities, duration], ['Une semaine sur deux', 525]);
    assert.deepEqual(app.errors, []);
  });

  it('is requested by a customer who signs in on the way and skips the question about income', async () => {
    const app = await open({
      customer: undefined,
      route: 'ChildcareChildSelection',
      basket: BASKETS.babysitting,
    });
    const { press, choose, arriveAt } = app;
    await askForThreeDays(app);
    await arriveAt('SignupChoice');
    await app.signInInstead();
    await arriveAt('PreviousPros');
    await press(/laisser Tolvik choisir/);
    await arriveAt('ChildcareAllowance');
    await choose('Je vis seul(e)');
    await choose(/^Plus de/);
    // An income was chosen just before, so skipping must discard it: the request below may not
    // contain the field at all.
    await press('Passer cette étape');
    await arriveAt('ChildcareRecurrentSummary');
    assert.deepEqual(getNewHours(app), [THREE_DAYS]);
    assert.equal('income_level' in app.getSentRequest(), false);
    // The name was never typed in this flow. It comes from the account used to sign in on the way.
    assert.equal(app.getSentRequest().first_name, 'Camille');
  });

  it('explains why there is no allowance, and can still be requested', async () => {
    // Each case changes one part of a basket that is otherwise complete, so the reason shown can
    // only come from that part: the age of the youngest child, or the single slot left by slice(0,
    // 1).
    const { schedules, childrenParams } = BASKETS.regularChildcare;
    for (const [basket, reason] of [
      [{ childrenParams: { ...childrenParams, youngestChildAge: 'more_than_6' } }, /plus de 6 ans/],
      [{ schedules: schedules.slice(0, 1) }, /inférieur à 16h/],
    ] as const) {
      const { page, goOnTo, getNewRequests } = await open({
        route: 'ChildcareAllowance',
        basket: { ...BASKETS.regularChildcare, ...basket },
      });
      await page.getByText(reason).waitFor();
      await goOnTo('ChildcareRecurrentSummary');
      assert.equal(getNewRequests().length, 1);
    }
  });

  it('is requested once, even if the customer presses again and leaves', async () => {
    const { page, sandbox, next, press, arriveAt, getNewRequests, errors } = await open({
      route: 'ChildcareAllowance',
      basket: BASKETS.regularChildcare,
    });
    const release = sandbox.holdResponse('POST /customer/potentials');
    await press('Passer cette étape');
    // The spinner shows that the request is pending, which the next press needs in order to test a
    // repeat.
    await page.getByRole('progressbar').waitFor();
    // Without this second, the button's own half-second pause would swallow the press, and the
    // test would not show that a pending request prevents another one.
    await page.clock.runFor(1000);
    // Playwright normally waits until a button can be clicked, which may not happen while the
    // request is pending. Forcing skips that wait.
    await next.click({ force: true });
    await press('Retour');
    await arriveAt('Home');
    // The answer arrives after the customer has left. They are told about it, but must stay on the
    // home screen instead of being taken to the summary.
    release();
    await page.getByText("Votre demande de garde d'enfants a été envoyée.").waitFor();
    await arriveAt('Home');
    assert.equal(getNewRequests().length, 1);
    assert.deepEqual(errors, []);
  });

  it('can be requested again after a refusal', async () => {
    const { page, sandbox, press, choose, next, arriveAt, getNewRequests } = await open({
      route: 'ChildcareAllowance',
      basket: BASKETS.regularChildcare,
    });
    const body = { errors: { phone: ['Ce numéro n’existe pas'] } };
    sandbox.mockResponse('POST /customer/potentials', { status: 422, body, times: 1 });
    await choose('Je vis seul(e)');
    await choose(/^Plus de/);
    await press('Suivant');
    await page.getByText('Ce numéro n’existe pas').waitFor();
    // A refused request stores nothing, so the count of one after the second attempt proves that
    // exactly one got through.
    assert.equal(getNewRequests().length, 0);
    await page.clock.runFor(1000);
    // The answers are not chosen again: they must have survived the refusal.
    await next.click();
    await arriveAt('ChildcareRecurrentSummary');
    assert.equal(getNewRequests().length, 1);
  });

  it('requires a valid schedule of five hours or more', async () => {
    const { page, next, press, pickTime, goOnTo } = await open({
      route: 'ChildcareRecurrentAppointmentSchedules',
      basket: { ...BASKETS.regularChildcare, schedules: [], availabilities: 'Jamais en août' },
    });
    assert.ok(await next.isDisabled());
    await press('Ajouter un créneau le lundi');
    // The second slot gets the same default hours as the first, which makes the two overlap.
    await press('Ajouter un créneau le lundi');
    await page.getByText(/se superpose/).waitFor();
    assert.ok(await next.isDisabled());
    // This makes the slots differ, so the message below tells which one was removed: "à 19:00"
    // belongs to the first slot, while the second now ends at 18:00.
    await pickTime('Fin du créneau 2 du lundi', '18:00');
    await page
      .getByRole('button', { name: /^Retirer le créneau du lundi/ })
      .last()
      .click();

    // An end before the start is an error in a weekly schedule. It is not read as a slot that
    // crosses midnight, unlike in occasional childcare.
    await pickTime('Début du créneau 1 du lundi', '20:00');
    await page.getByText(/de 20:00 à 19:00/).waitFor();
    assert.ok(await next.isDisabled());
    await pickTime('Fin du créneau 1 du lundi', '22:00');

    await press('Ajouter un créneau le jeudi');
    // Monday from 20:00 to 22:00 and Thursday from 16:30 to 18:30 make four hours. The button is
    // enabled, and the minimum is only explained after the press. Ending at 19:30 brings the total
    // to exactly five hours, which is accepted.
    await pickTime('Fin du créneau 1 du jeudi', '18:30');
    await page.getByLabel('Précisions').fill('');
    await press('Suivant');
    await page.getByText(/moins de 5h/).waitFor();
    await press('Ajouter des heures');
    await pickTime('Fin du créneau 1 du jeudi', '19:30');
    // The button ignores a second press within half a second.
    await page.clock.runFor(1000);
    await goOnTo('ChildcareAllowance');
    // Clearing the field must also replace the text that the basket started with.
    assert.equal(await page.evaluate(() => window.app?.getBasket()?.availabilities), '');
  });
});

describe('the summary of a regular childcare request', () => {
  // Sends a request at a given moment and opens its summary. The experiment is set to "treatment"
  // because the call button is part of it. The returned callBack is a lazy locator, so it can also
  // be used to check that the button is absent.
  const openSummary = async (time: string) => {
    const app = await open({
      time,
      route: 'ChildcareAllowance',
      basket: BASKETS.regularChildcare,
      standIns: { experiments: { 'cst-childcare-recurrent-summary-call-me-back': 'treatment' } },
    });
    await app.press('Passer cette étape');
    await app.arriveAt('ChildcareRecurrentSummary');
    return { ...app, callBack: app.page.getByRole('button', { name: "Me rappeler aujourd'hui" }) };
  };

  it('offers a call, a meeting and a search, and leads back to the home tab', async () => {
    // France is one hour ahead of UTC in early March, so this is Friday at 16:59, the last minute
    // with a call. The test below shows that the offer is gone at 17:00.
    const app = await openSummary('2027-03-05T15:59:00Z');
    const { page, sandbox, callBack, press, arriveAt, getOpenedPages, errors } = app;
    sandbox.mockResponse('POST /customer/potentials/:id/call_me_back', {
      status: 500,
      body: { errors: ['Personne ne répond'] },
      times: 1,
    });
    await callBack.click();
    await page.getByText('Personne ne répond').waitFor();
    // Moves past the half second in which the button ignores another press. The failure was set
    // for one request only, so this second click succeeds.
    await page.clock.runFor(1000);
    await callBack.click();
    await page.getByText(/noté Camille/).waitFor();
    assert.ok(await callBack.isDisabled());
    const { path } = sandbox.requests.findLast((request) => request.path.endsWith('/call_me_back')) ?? {};
    // The call must be asked for the request that was just made, which is the last one in the
    // sandbox.
    assert.equal(path, `/customer/potentials/${sandbox.state.potentials.at(-1)?.public_id}/call_me_back`);

    await page.getByRole('button', { name: 'Prendre rendez-vous' }).first().click();
    await press('Lancer la recherche');
    // The calls are recorded in order, so the meeting comes first and the search second, as they
    // were pressed.
    const [meeting, search] = await getOpenedPages();
    assert.match(meeting ?? '', /presentation-garde-d-enfants-tolvik\/\?name=Camille%20/);
    assert.match(search ?? '', /\/zs\/.+\?zoho_name=./);

    // The request has been sent, so the customer cannot step back into its form. The button to the
    // home tab is the way out, and it also empties the schedules in the basket.
    assert.equal(await page.getByRole('button', { name: 'Retour' }).count(), 0);
    await press("Revenir à l'accueil");
    await arriveAt('Home');
    assert.deepEqual(await page.evaluate(() => window.app?.getBasket()?.schedules), []);
    assert.deepEqual(errors, []);
  });

  it('is closed when the customer changes another booking, which replaces the basket', async () => {
    const { page, sandbox, press, arriveAt } = await openSummary('2027-03-05T15:59:00Z');
    const { bookingId: id } = findBooking(sandbox, 'haircut', ['proAccepts']);
    const push = { type: 'order', event: 'order_change_request_accepted', id };
    // A tap on the notification opens the haircut booking on top of the summary, which is still in
    // the history at this point.
    await page.evaluate((data) => window.standIns?.push.tap(data), push);
    await press('Modifier mes services');
    await arriveAt('Categories');
    await press('Retour');
    await arriveAt('BookingShow');
    // Changing the haircut put its own content in the basket that the summary was using. Going
    // back therefore has to lead to the home screen and not to the summary.
    await press('Retour');
    await arriveAt('Home');
  });

  for (const [when, time] of [
    ['in the evening', '2027-03-05T16:00:00Z'],
    ['at the weekend', '2027-03-06T10:00:00Z'],
  ] as const)
    it(`offers no call ${when}`, async () => {
      const { page, callBack } = await openSummary(time);
      // count() does not wait and would also be 0 on a screen that is still loading, so another
      // button of the summary has to appear first.
      await page.getByRole('button', { name: 'Lancer la recherche' }).waitFor();
      assert.equal(await callBack.count(), 0);
    });
});

describe('occasional childcare', () => {
  const chooseActivities = async ({ page, arriveAt, tick, press }: App) => {
    await arriveAt('ChildcareActivities');
    await tick('Repas');
    await tick('Jeux');
    await page.getByLabel(/^Précisez/).fill('Échecs');
    await press('Suivant');
  };
  // Finishes a booking from the choice of customer and returns its stored details. Comparing the
  // others with an empty list ensures that exactly one request was made.
  const book = async (app: App) => {
    await app.arriveAt('CustomerSelection');
    await app.goOnTo('Recap');
    await app.press(/^Réserver/);
    await app.arriveAt('BookingShow');
    assert.deepEqual(app.errors, []);
    const [details, ...others] = app.getNewRequests();
    assert.deepEqual(others, []);
    return details;
  };
  const ACTIVITIES = ['meal', 'games', 'other Échecs'];
  // Joins the kind and its comment, and drops a missing comment, so that "meal" has no trailing
  // space while the free text gives "other Échecs".
  const listActivities = (activities: { kind: string; comment?: string }[] = []) =>
    activities.map(({ kind, comment }) => [kind, comment].filter(Boolean).join(' '));

  // The night case crosses midnight: 21:30 to 00:45 is 150 minutes before midnight and 45 after,
  // 195 in all. Its appointment still carries the date of the start, 10 March.
  for (const { care, start, end, duration, prestation } of [
    { care: 'Avant 19h', start: '10:00', end: '12:30', duration: 150, prestation: 'babysitting_day' },
    { care: 'Après 19h', start: '21:30', end: '00:45', duration: 195, prestation: 'babysitting_night' },
  ])
    it(`is booked and paid from ${start} to ${end}`, async () => {
      const app = await open({
        route: 'ChildcareChildSelection',
        basket: { ...BASKETS.babysitting, basketContent: [] },
      });
      const { page, press, arriveAt, pickTime } = app;
      await chooseChildren(app);
      await press(/^Garde ponctuelle/);
      await press(care);
      await arriveAt('ChildcareSpotAppointment');
      await page.getByRole('button', { name: /Mercredi 10 Mars/ }).click();
      await pickTime('Heure de début', start);
      await pickTime('Heure de fin', end);
      await press('Suivant');
      await chooseActivities(app);
      const details = await book(app);
      assert.deepEqual(details?.prestations, [[prestation]]);
      assert.equal(details?.appointment, `2027-03-10 ${start}:00`);
      assert.equal(details?.duration, duration);
      assert.deepEqual(listActivities(details?.activities), ACTIVITIES);
    });

  it('takes two hours or more', async () => {
    const { page, next, pickTime } = await open({
      route: 'ChildcareSpotAppointment',
      basket: BASKETS.babysitting,
    });
    await page.getByRole('button', { name: /Mercredi 10 Mars/ }).click();
    await pickTime('Heure de début', '10:00');
    await page.getByText("L'horaire de fin est obligatoire").waitFor();
    // From 10:00, an end at 11:45 gives 1h45 and is refused, while 12:00 gives exactly two hours
    // and is enough.
    await pickTime('Heure de fin', '11:45');
    await page.getByText('La garde doit durer 2h au minimum').waitFor();
    assert.ok(await next.isDisabled());
    await pickTime('Heure de fin', '12:00');
    assert.ok(await next.isEnabled());
  });
});
