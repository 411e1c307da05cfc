import type { CounterProposal } from '@tolvik/common/bookings/types';
import type { InAppNotification } from '@tolvik/common/inAppNotification';
import { addTime, now, setClock } from './clock.ts';
import { findBooking } from './findBooking.ts';
import { CAMILLE, OLIVER } from './records/customers.ts';
import { type Sandbox, startSandbox } from './server.ts';

let sandbox: Sandbox;
let authorization: string;

const ask = async (route: string, body?: unknown) => {
  const [method, path] = route.split(' ');
  const response = await fetch(`${sandbox.url}/api/v1${path}`, {
    method,
    headers: { authorization, 'accept-language': 'en', 'tolvik-country': 'FR' },
    body: body instanceof FormData ? body : JSON.stringify(body),
  });
  return { status: response.status, body: await response.json() };
};

const signIn = async (user: typeof CAMILLE) => {
  const response = await fetch(`${sandbox.url}/api/v1/session`, {
    method: 'POST',
    body: JSON.stringify({ user }),
  });
  authorization = response.headers.get('authorization') ?? '';
};

const inDays = (days: number, hour = 10) => `${addTime(now('FR'), { days }).slice(0, 10)} ${hour}:00:00`;

const HAIRCUT = {
  universe: 'haircut',
  zip_code: '75009',
  country_code: 'FR',
  prestation_groups: '0.woman_cut,0.woman_shampoo,1.man_cut',
  total_price: 8900,
  promo_code: '',
  gift_code: '',
  stripe_payment_method_id: 'pm_new',
  remember_credit_card: true,
};

const CLEANING = {
  ...HAIRCUT,
  universe: 'cleaning',
  prestation_groups: '0.recurring_house_cleaning',
  duration: 120,
  weekly_recurrence: 1,
};

const CHILDCARE = {
  ...HAIRCUT,
  universe: 'childcare',
  prestation_groups: '0.recurring_childcare',
  appointment: '',
  total_price: 20000,
  schedules: [
    { weekday: 'monday', starts_at: '16:30', ends_at: '18:30' },
    { weekday: 'wednesday', starts_at: '12:00', ends_at: '18:00' },
  ],
};

const request = async (fields: object = {}) => {
  const { body } = await ask('POST /customer/potentials', {
    potential: { ...HAIRCUT, appointment: inDays(5), ...fields },
  });
  return body.public_id as string;
};

/** Sends a booking request and lets a pro accept it. */
const book = async (fields?: object) => {
  const potential = await request(fields);
  const [push] = sandbox.state.events.proAccepts(potential);
  return { potential, order: push?.id ?? '' };
};

beforeEach(async () => {
  sandbox = await startSandbox();
  await signIn(CAMILLE);
});
afterEach(() => {
  setClock();
  return sandbox.close();
});

describe('a request', () => {
  it('becomes an order when a pro accepts it', async () => {
    const id = await request();
    const next = `GET /customer/potentials/${id}/orders/next`;
    expect((await ask(next)).body).toEqual({ data: {} });
    const [push] = sandbox.state.events.proAccepts(id);
    expect((await ask(next)).body).toEqual({ data: { public_id: push?.id } });
    expect((await ask(`GET /customer/orders/${push?.id}`)).body.data).toMatchObject({
      stage: 'Accepted',
      prestations: [['woman_cut', 'woman_shampoo'], ['man_cut']],
      duration: 100,
      appointment: inDays(5),
    });
  });

  it.each([
    ['an appointment in the past', { appointment: '2020-01-01 10:00:00' }],
    ['an unknown service', { prestation_groups: '0.nothing' }],
    [
      'an option of another cleaning',
      { ...CLEANING, prestation_groups: '0.recurring_house_cleaning,0.fridge_and_oven' },
    ],
    ['a duration of another cleaning', { ...CLEANING, duration: 480 }],
    ['an address where no pro works', { zip_code: '29990' }],
    ['no payment method', { stripe_payment_method_id: undefined }],
  ])('is refused with %s', async (_, fault) => {
    const potential = { ...HAIRCUT, appointment: inDays(5), ...fault };
    const { status, body } = await ask('POST /customer/potentials', { potential });
    expect([status, Object.values(body.errors).length]).toEqual([422, 1]);
  });

  it('is refused for a time slot that was listed as closed', async () => {
    const { data } = (await ask('GET /customer/time_slots?universe=haircut&pro_gender=woman')).body;
    const [appointment] = data.closed_time_slots;
    const potential = { ...HAIRCUT, pro_gender: 'woman', appointment };
    expect((await ask('POST /customer/potentials/validate', { potential })).body).toEqual({
      errors: ['No pro is available at that time'],
    });
  });

  it.each([
    [1, 'the same service and time', HAIRCUT, {}],
    [0, 'the same service at another time', HAIRCUT, { appointment: inDays(6) }],
    [0, 'another service', HAIRCUT, CLEANING],
  ])('causes %d warning(s) about a second request for %s', async (count, _, booked, change) => {
    // On some days, Oliver's demo cleaning is at ten.
    const appointment = inDays(5, 15);
    const potential = { appointment, ...booked, ...change };
    const countWarnings = async () =>
      (await ask('POST /customer/potentials/validate', { potential })).body.warnings.length;
    const id = await request({ appointment, ...booked });
    expect(await countWarnings()).toBe(count);
    const [push] = sandbox.state.events.proAccepts(id);
    expect(await countWarnings()).toBe(count);
    await signIn(OLIVER);
    expect(await countWarnings()).toBe(0);
    await signIn(CAMILLE);
    await ask(`DELETE /customer/orders/${push?.id}/cancel`, { reason: 'other' });
    expect(await countWarnings()).toBe(0);
    sandbox.state.events.noProIsFound(await request({ appointment, ...booked }));
    expect(await countWarnings()).toBe(0);
  });

  it('is accepted after the customer confirms the payment with the bank', async () => {
    sandbox.state.events.bankAsksTheCustomer();
    const potential = { ...HAIRCUT, appointment: inDays(5) };
    const first = await ask('POST /customer/potentials', { potential });
    expect([first.status, first.body]).toMatchObject([422, { requires_action: true }]);
    const { stripe_payment_method_id, ...rest } = potential;
    const second = { ...rest, stripe_payment_intent_id: 'pi_new' };
    expect((await ask('POST /customer/potentials', { potential: second })).status).toBe(200);
    expect((await ask('GET /customer/credit_cards')).body).toHaveLength(2);
  });

  it('becomes an order at one of the other times that a pro offers, for the same price', async () => {
    setClock(new Date('2027-03-02T09:00:00Z'));
    const id = await request({ appointment: '2027-03-06 18:00:00' });
    sandbox.state.events.proOffersOtherTimes(id);
    const [offer] = (await ask(`GET /customer/potentials/${id}/counter_proposals`)).body.data;
    // Not after 20:00, and not on a Sunday.
    expect(offer.appointments).toEqual(['2027-03-06 19:00:00', '2027-03-08 18:00:00']);
    const accept = `PUT /customer/counter_proposals/${offer.public_id}/accept`;
    expect((await ask(accept, { appointment: inDays(5) })).status).toBe(422);
    const [order] = (await ask(accept, { appointment: offer.appointments[1] })).body.data.orders;
    expect((await ask(`GET /customer/orders/${order.public_id}`)).body.data.appointment).toBe(
      offer.appointments[1],
    );
    expect((await ask(accept, { appointment: offer.appointments[1] })).status).toBe(404);
  });
});

describe('a booking', () => {
  it('is hidden from other customers', async () => {
    const { potential, order } = await book();
    await signIn(OLIVER);
    for (const route of [
      `GET /customer/potentials/${potential}`,
      `GET /customer/orders/${order}`,
      `GET /customer/orders/${order}/messages`,
      `DELETE /customer/orders/${order}/cancel`,
    ]) {
      expect((await ask(route, route.startsWith('GET') ? undefined : { reason: 'other' })).status).toBe(404);
    }
  });

  it.each([
    [25, 0],
    [9, 500],
    [5, 1000],
    [3, 2000],
    [1, 3000],
  ])('cancelled %d hours before the appointment costs %d cents', async (hours, fee) => {
    const { order: id } = await book();
    sandbox.state.events.sessionIsNear(id, String(hours));
    await ask(`DELETE /customer/orders/${id}/cancel`, { reason: 'other' });
    expect((await ask(`GET /customer/orders/${id}`)).body.data).toMatchObject({
      stage: 'Cancelled',
      cancellation_fees: fee,
      total_price: fee,
    });
  });

  it('loses its member prices when the customer leaves the club', async () => {
    const { order } = await book({ total_price: 6700 });
    const { membership } = (await ask('GET /user')).body;
    await ask(`DELETE /customer/memberships/${membership.public_id}`);
    expect((await ask(`GET /customer/orders/${order}`)).body.data).toMatchObject({
      has_membership: false,
      total_price: 8900,
    });
  });

  it('gets a new order with another pro when the customer changes the pro', async () => {
    const { potential, order } = await book({ ...CLEANING });
    const before = (await ask(`GET /customer/orders/${order}`)).body.data;
    await ask(`PUT /customer/potentials/${potential}/find_new_pro`, { cancellation_reason: 'other' });
    expect((await ask(`GET /customer/potentials/${potential}/orders/next`)).body).toEqual({ data: {} });
    const [push] = sandbox.state.events.proAccepts(potential);
    expect(push?.event).toBe('order_pro_replacement');
    const after = (await ask(`GET /customer/orders/${push?.id}`)).body.data;
    expect(after.appointment).toBe(before.appointment);
    expect(after.pro.public_id).not.toBe(before.pro.public_id);
  });

  it.each([
    ['all its sessions', true, [14, 14, 14]],
    ['one session', false, [14, 10, 10]],
  ])('moves %s when the pro accepts the change', async (_, update_recurrence, hours) => {
    const { order } = await book({ ...CLEANING });
    const potential = { ...CLEANING, appointment: inDays(5, 14), update_recurrence };
    const { data } = (await ask(`POST /customer/orders/${order}/change_requests`, { potential })).body;
    expect(data.order).toMatchObject({ pending_change_request: true, appointment: inDays(5) });
    sandbox.state.events.proAcceptsChange(order);
    const { recurrence_orders } = (await ask(`GET /customer/orders/${order}`)).body.data;
    expect(recurrence_orders.slice(0, 3).map((one: { appointment: string }) => one.appointment)).toEqual(
      hours.map((hour, week) => inDays(5 + 7 * week, hour)),
    );
  });

  const cleaning = { ...CLEANING, total_price: 4980 };
  const easterMonday = 5980;
  const readPrices = async (id: string) => {
    const { recurrence_orders } = (await ask(`GET /customer/orders/${id}`)).body.data;
    return recurrence_orders.slice(0, 3).map((one: { total_price: number }) => one.total_price);
  };

  it.each([
    ['on a holiday', { appointment: '2027-03-22 10:00:00' }, [4980, easterMonday, 4980]],
    [
      'after the first one, to which the promotion code applies',
      { appointment: '2027-03-10 10:00:00', promo_code: 'CLEAN5', total_price: 3980 },
      [3980, 4980, 4980],
    ],
  ])('costs more for sessions %s', async (_, fields, prices) => {
    setClock(new Date('2027-03-02T09:00:00Z'));
    const { order } = await book({ ...cleaning, ...fields });
    expect(await readPrices(order)).toEqual(prices);
  });

  it.each([
    ['comes before a holiday', { appointment: '2027-03-22 10:00:00' }, [easterMonday, 4980, 4980]],
    [
      'was on a holiday',
      { appointment: '2027-03-29 10:00:00', total_price: easterMonday },
      [4980, 4980, 4980],
    ],
    [
      'had a promotion code',
      { appointment: '2027-03-10 10:00:00', promo_code: 'CLEAN5', total_price: 3980 },
      [4980, 4980, 4980],
    ],
  ])(
    'keeps the prices of its next sessions with another pro, if the first one %s',
    async (_, fields, prices) => {
      setClock(new Date('2027-03-02T09:00:00Z'));
      const { potential, order } = await book({ ...cleaning, ...fields });
      sandbox.state.events.sessionEnds(order);
      await ask(`PUT /customer/potentials/${potential}/find_new_pro`, { cancellation_reason: 'other' });
      const [push] = sandbox.state.events.proAccepts(potential);
      expect(await readPrices(push?.id ?? '')).toEqual(prices);
    },
  );

  it.each([
    ['weekly', 1],
    ['held twice a week', 2],
    ['held every four weeks', 0.25],
  ])('of a regular cleaning, %s, resumes after the longest pause', async (_, weekly_recurrence) => {
    const { potential, order } = await book({ ...CLEANING, weekly_recurrence });
    const [start_date, end_date] = [inDays(5).slice(0, 10), inDays(65).slice(0, 10)];
    await ask(`POST /customer/potentials/${potential}/pauses`, { start_date, end_date });
    const { recurrence_orders } = (await ask(`GET /customer/orders/${order}`)).body.data;
    expect(recurrence_orders[0].appointment > end_date).toBe(true);
  });

  it('keeps its pause when the pro accepts another time, and when another pro takes over', async () => {
    const { potential, order } = await book(CLEANING);
    const pause = { start_date: inDays(10).slice(0, 10), end_date: inDays(20).slice(0, 10) };
    await ask(`POST /customer/potentials/${potential}/pauses`, pause);
    const listTimes = async (id: string) => {
      const { recurrence_orders } = (await ask(`GET /customer/orders/${id}`)).body.data;
      return recurrence_orders.slice(0, 3).map((one: { appointment: string }) => one.appointment);
    };
    const times = [inDays(5, 14), inDays(26, 14), inDays(33, 14)];

    const change = { ...CLEANING, appointment: inDays(5, 14), update_recurrence: true };
    await ask(`POST /customer/orders/${order}/change_requests`, { potential: change });
    sandbox.state.events.proAcceptsChange(order);
    expect(await listTimes(order)).toEqual(times);

    await ask(`PUT /customer/potentials/${potential}/find_new_pro`, { cancellation_reason: 'other' });
    const [push] = sandbox.state.events.proAccepts(potential);
    expect(await listTimes(push?.id ?? '')).toEqual(times);
  });

  it('of regular childcare has a weekly price, and starts with a free meeting, followed by the weekly sessions', async () => {
    const { order } = await book(CHILDCARE);
    const read = async (id: string) => (await ask(`GET /customer/orders/${id}`)).body.data;
    expect(await read(order)).toMatchObject({
      free_meeting: true,
      total_price: CHILDCARE.total_price,
      recurrence_orders: [],
    });
    sandbox.state.events.sessionEnds(order);
    const { potential_public_id } = await read(order);
    const next = await ask(`GET /customer/potentials/${potential_public_id}/orders/next`);
    const { recurrence_orders, total_price, potential } = await read(next.body.data.public_id);
    expect(total_price).toBe(CHILDCARE.total_price);
    expect(potential.has_not_debited_orders).toBe(false);
    expect(recurrence_orders).toHaveLength(8);
    expect(new Set(recurrence_orders.map((one: { total_price: number }) => one.total_price))).toEqual(
      new Set([5000, 15000]),
    );
  });

  it.each([
    ['at 10 on a weekday', '2027-03-03 10:00:00', '2027-03-02 12:00:00'],
    ['in the evening, which costs more', '2027-03-03 20:00:00', '2027-03-02 07:30:00'],
  ])('%s ends at a time of the same price', async (_, appointment, moved) => {
    setClock(new Date('2027-03-02T12:10:00Z'));
    const { order } = await book({ appointment, prestation_groups: '0.woman_cut' });
    sandbox.state.events.sessionEnds(order);
    expect((await ask(`GET /customer/orders/${order}`)).body.data.appointment).toBe(moved);
  });

  it('is rated on the page that the app opens', async () => {
    const { order } = await book();
    const readSurvey = async () => (await ask(`GET /customer/orders/${order}`)).body.data.sat_survey_url;
    sandbox.state.events.sessionEnds(order);
    const page = await (await fetch(await readSurvey())).text();
    const [answer = ''] = /\?order=[^"]+/.exec(page) ?? [];
    await fetch(`${sandbox.url}/pages/survey${answer}`, { method: 'POST' });
    expect((await ask('GET /user')).body.last_order_review).toEqual({ order_id: order, tolvik_rate: 5 });
    expect(await readSurvey()).toBeNull();
  });

  it('accepts one tip, after the session', async () => {
    const { order } = await book();
    const tip = () => ask(`POST /customer/orders/${order}/tip?amount=500`);
    expect((await tip()).status).toBe(422);
    sandbox.state.events.sessionEnds(order);
    expect((await tip()).body.data).toMatchObject({ tip_amount: 500, can_be_tipped: false });
    expect((await tip()).status).toBe(422);
  });
});

it('saves the card and the address of a first booking, but no pro before the session', async () => {
  Object.assign(sandbox.state, { creditCards: [], orders: [] });
  await request();
  await signIn(OLIVER);
  await request({ address: '10 Downing Street' });
  expect((await ask('GET /customer/credit_cards')).body).toMatchObject([{ stripe_id: 'pm_new' }]);
  expect((await ask('GET /customer/previous_addresses')).body.data[0].address).toBe('10 Downing Street');
  expect((await ask('GET /customer/pro_accounts/previous?universe=haircut')).body.data).toEqual([]);
});

describe('a notification', () => {
  /** What the home screen shows about a booking. */
  const listNotifications = async (id: string) =>
    (await ask('GET /customer/notifications')).body.data
      .filter(({ object }: { object: { public_id: string } }) => object.public_id === id)
      .filter((one: InAppNotification) => !one.expired && !one.action_fulfilled)
      .map(({ category }: InAppNotification) => category);

  it('about the offers of several pros stays until the customer has refused all', async () => {
    const id = await request();
    sandbox.state.events.proOffersOtherTimes(id);
    sandbox.state.events.proOffersOtherTimes(id);
    const offers = (await ask(`GET /customer/potentials/${id}/counter_proposals`)).body.data;
    expect(new Set(offers.map((offer: CounterProposal) => offer.pro.first_name)).size).toBe(2);
    for (const { public_id } of offers) {
      expect(await listNotifications(id)).toEqual(['counter_proposals']);
      await ask(`PUT /customer/counter_proposals/${public_id}/refuse`, { proposal: { option: 'wait' } });
    }
    expect(await listNotifications(id)).toEqual([]);
  });

  it('that asks for a tip disappears when it is too late for one', async () => {
    const { order } = await book();
    sandbox.state.events.sessionEnds(order);
    expect(await listNotifications(order)).toEqual(['order_tip']);
    setClock(new Date(Date.now() + 25 * 60 * 60 * 1000));
    expect(await listNotifications(order)).toEqual([]);
  });
});

describe('a conversation', () => {
  it('holds texts and photos, and tracks which messages were read', async () => {
    const { order } = await book();
    const form = new FormData();
    form.append('message', 'Is <b>10</b> fine?');
    form.append('image', new File(['photo'], 'door.png', { type: 'image/png' }));
    const { body: sent } = await ask(`POST /customer/orders/${order}/messages`, form);
    expect(sent.body.html).not.toContain('<b>');
    expect(await (await fetch(sent.image)).text()).toBe('photo');

    sandbox.state.events.proWrites(order, 'Yes!');
    const latest = async () =>
      (await ask('GET /customer/messages/orders_latest')).body.find(
        (message: { order: { public_id: string } }) => message.order.public_id === order,
      );
    expect(await latest()).toMatchObject({ body: { text: 'Yes!' }, user_read: false });
    await ask(`PUT /customer/orders/${order}/messages/mark_as_read`);
    expect(await latest()).toMatchObject({ user_read: true });
  });
});

it.each([
  ['welcome10', 'haircut', 5000, true],
  ['WELCOME10', 'haircut', 2000, false],
  ['CLEAN5', 'haircut', 5000, false],
  ['SUMMER', 'haircut', 5000, false],
])(
  'checks the promotion code %s for %s at %d cents, valid: %s',
  async (code, universe, total_price, success) => {
    const { status, body } = await ask('POST /promotions/check', { code, universe, total_price });
    expect([status, body.success, body.message === '']).toEqual([200, success, success]);
  },
);

it('accepts a sponsorship code of another customer, for a first booking', async () => {
  const check = async (code: string) =>
    (await ask('POST /promotions/check', { code, universe: 'haircut', total_price: 5000 })).body.success;
  expect([await check('OLIVER5'), await check('CAMILLE5')]).toEqual([false, false]);
  sandbox.state.potentials = [];
  expect([await check('OLIVER5'), await check('CAMILLE5')]).toEqual([true, false]);
  await request({ promo_code: 'OLIVER5' });
  expect(sandbox.state.potentials[0]?.details.promotion).toMatchObject({ code: 'OLIVER5', amount: 500 });
});

it('triggers events through HTTP requests', async () => {
  const id = await request();
  const trigger = (path: string) => fetch(`${sandbox.url}/sandbox/events/${path}`, { method: 'POST' });
  expect(await (await trigger(`noProIsFound/${id}`)).json()).toEqual({
    pushes: [{ type: 'potential', event: 'no_pros', id }],
  });
  expect([(await trigger(`noProIsFound/${id}`)).status, (await trigger('constructor')).status]).toEqual([
    409, 404,
  ]);
});

it('sends each push only to the customer of the booking', async () => {
  const bookings = [findBooking(sandbox, 'haircut'), findBooking(sandbox, 'massage', [], 'cus_oliver')];
  const streams = await Promise.all(
    ['cus_camille', 'cus_oliver'].map((customer) => fetch(`${sandbox.url}/sandbox/pushes/${customer}`)),
  );
  for (const { bookingId } of bookings)
    await fetch(`${sandbox.url}/sandbox/events/noProIsFound/${bookingId}`, { method: 'POST' });

  for (const [index, { body }] of streams.entries()) {
    const push = await body?.pipeThrough(new TextDecoderStream()).getReader().read();
    expect(push?.value).toContain(bookings[index]?.bookingId);
  }
});
