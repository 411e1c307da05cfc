import { regularCleaning } from '@tolvik/common/bookings/booking.fixture';
import type { PotentialRecord } from '@tolvik/common/bookings/types';
import { registerErrorNotifier } from '@tolvik/common/errorNotifier';
import { mobile } from '@tolvik/common/texts/sets/mobile';
import { setI18nConfig } from '@tolvik/common/texts/translate';
import { resetStandIns, type Service, standIns } from '@/integrations/standIns';
import { trackingTransparency } from '@/integrations/tracking/trackingTransparency';
import { bookingCreated } from './bookingCreated';
import { trackBookingInfosEvent } from './events/bookingInfos';
import { trackMembershipEvent } from './events/membership';
import { addedToCart } from './facebookEvents';
import { checkTrackingStatus, initTracking, setUserProperties, signout } from './identity';
import { trackScreenView, tunnelScreenShown } from './screens';
import { logAppOpened } from './signIns';

jest.mock('expo-device', () => ({ modelName: 'Galaxy S24', deviceName: "Camille's Galaxy" }));

const notify = jest.fn();
registerErrorNotifier({ notify, setUser: () => {} });
setI18nConfig({ translations: mobile, locale: 'fr' });

const camille = {
  public_id: 'user_1',
  email: 'camille@tolvik.test',
  membership: { status: 'active', origin: 'paid', created_at: '2026-05-04T10:00:00+02:00' },
};
const cleaning: PotentialRecord = {
  type: 'potential',
  public_id: 'potential_1',
  stage: 'Received',
  created_at: '2026-06-20 09:00:00',
  universe: 'cleaning',
  zone: 2,
  address: '12 rue de Bretagne, 75003 Paris',
  zip_code: '75003',
  city: 'Paris',
  email: camille.email,
  appointment: '2026-07-07 14:30:00',
  prestations: [[regularCleaning.reference]],
  prestations_with_options: [{ prestation: regularCleaning, options: [] }],
  weekly_recurrence: 0.25,
  total_price: 12345,
  pro_price_base: 10000,
  promotion: { code: 'SUMMER', amount: 0, relative: false, calculation_type: 'fixed' },
  gift_code: 'GIFT',
  gift_value: 5000,
  zoho_name: 'P-1',
  creation_type: 'app',
  predicted_ltv: 300,
};

const flushPromises = () => new Promise((resolve) => setTimeout(resolve));
const callsOf = (...services: Service[]) =>
  standIns.calls
    .filter(({ service }) => services.length === 0 || services.includes(service))
    .map(({ service, operation, args }) => [`${service} ${operation}`, ...args]);
const names = (service: Service) => callsOf(service).map(([, name]) => name);

afterEach(() => {
  resetStandIns();
  notify.mockClear();
});

it('identifies the device and the customer, and keeps the device id after the sign-out', async () => {
  initTracking('phone-1');
  setUserProperties(camille);
  await signout();
  expect(callsOf()).toEqual([
    ['attribution start', { devKey: '', appId: '1' }],
    ['analytics start', ''],
    ['analytics setDeviceId', 'phone-1'],
    ['analytics setUserProperties', { app_version: expect.stringMatching(/^\S+ \(\d+\)$/) }],
    ['attribution setUserEmails', [camille.email]],
    ['analytics setUserId', 'user_1'],
    ['analytics setUserProperties', { country_code: 'FR' }],
    ['analytics getDeviceId'],
    ['analytics reset'],
    ['analytics setDeviceId', 'phone-1'],
  ]);
});

it('tracks a screen view in each service, then the funnel step with its universe', async () => {
  await trackScreenView({
    currentScreen: 'AppointmentCleaningCalendar',
    user: camille,
    mode: 'creation',
    universeReference: 'cleaning',
    cleaningPrestation: regularCleaning,
  });
  await tunnelScreenShown('AppointmentCleaningCalendar', 'cleaning');
  await tunnelScreenShown('AppointmentDay', 'sports_coaching');
  expect(callsOf()).toEqual([
    ['firebase logEvent', 'Screen_AptmtCleaningCalendar', {}],
    ['firebase logScreenView', 'AptmtCleaningCalendar'],
    [
      'analytics track',
      'ScreenView',
      {
        userPublicId: 'user_1',
        universe: 'cleaning',
        screen: 'AptmtCleaningCalendar',
        mode: 'creation',
        country: 'FR',
        source: 'CustomerApp',
        membershipStatus: 'active',
        membershipOrigin: 'paid',
        membershipCreatedAt: '2026-05-04T10:00:00+02:00',
        service: regularCleaning.reference,
      },
    ],
    ['attribution logEvent', 'af_screen_aptmtcleaningcalendar', {}],
    ['firebase logEvent', 'Screen_AptmtCleaningCalendar_Cleaning', {}],
    ['attribution logEvent', 'af_screen_aptmtcleaningcalendar_cleaning', {}],
    ['firebase logEvent', 'Screen_AppointmentDay_Sportscoach', {}],
    ['attribution logEvent', 'af_screen_appointmentday_sportscoach', {}],
  ]);
});

it('does not send names to Firebase that are too long, but still tracks them elsewhere', async () => {
  await tunnelScreenShown('InstantTaxCreditWebview', 'sports_coaching');
  expect(names('firebase')).toEqual([]);
  expect(names('attribution')).toEqual(['af_screen_instanttaxcreditwebview_sportscoach']);
  expect(notify).toHaveBeenCalledTimes(1);
});

it('tracks a booking in every service', async () => {
  bookingCreated({ booking: cleaning, mode: 'creation', currentScreen: 'Recap', user: camille });
  await flushPromises();
  const metadata = {
    appointment: '07/07 - 14h30',
    price: expect.stringContaining('123,45'),
    address: '75003 Paris',
    recurrent: true,
  };
  expect(callsOf()).toEqual([
    [
      'analytics track',
      'PotentialConfirmation',
      {
        userPublicId: 'user_1',
        universe: 'cleaning',
        screen: 'Recap',
        mode: 'creation',
        country: 'FR',
        source: 'CustomerApp',
        price: 123.45,
        potentialName: 'P-1',
        user_email: camille.email,
        revenue: 23.45,
        zone: 2,
        giftCard: true,
        promoCode: false,
        recurrence: true,
        service: regularCleaning.reference,
        creationType: 'app',
        predictedLtv: 300,
      },
    ],
    ['facebook logPurchase', 123.45, 'EUR', { Contents: 'cleaning' }],
    [
      'attribution logEvent',
      'af_purchase',
      { af_revenue: 123.45, af_currency: 'EUR', af_content_type: 'cleaning_recurrent', af_recurrence: true },
    ],
    ['messenger logEvent', 'booking_created_cleaning', metadata],
    ['messenger logEvent', 'booking_created_all', metadata],
  ]);
});

it.each<[string, Partial<PotentialRecord>, string[], string[]]>([
  ['a regular cleaning', {}, ['cleaning', 'cleaning_recurring'], ['Cleaning', 'Cleaning_Recurring']],
  [
    'a single cleaning',
    { weekly_recurrence: 0 },
    ['cleaning', 'cleaning_spot'],
    ['Cleaning', 'Cleaning_Spot'],
  ],
  [
    'a coaching in the club',
    { universe: 'sports_coaching', has_membership: true },
    ['sportscoach', 'wellness', 'wellness_membership'],
    ['Sportscoach', 'Wellness', 'Wellness_Membership'],
  ],
])('tracks a new customer who books %s', async (_, change, attributionGroups, firebaseGroups) => {
  const booking = { ...cleaning, user_first_potential: true, ...change };
  bookingCreated({ booking, mode: 'creation', currentScreen: 'Payment', user: camille });
  await flushPromises();
  expect(names('attribution')).toEqual([
    'af_new_user_created',
    ...attributionGroups.map((group) => `af_new_user_created_${group}`),
    'af_purchase',
  ]);
  expect(names('firebase')).toEqual([
    'New_User_Created',
    ...firebaseGroups.map((group) => `New_User_Created_${group}`),
  ]);
  expect(names('analytics')).toEqual(['PotentialConfirmation', 'NewUserCreated']);
  expect(callsOf('facebook')).toContainEqual([
    'facebook logEvent',
    `subscribe_app_${booking.universe}`,
    expect.objectContaining({ predicted_ltv: 300, currency: 'EUR', app_data: expect.anything() }),
    300,
  ]);
});

it.each([
  ['denied', 'authorized', false],
  ['not-determined', 'denied', false],
  ['not-determined', 'authorized', true],
  ['unavailable', 'denied', true],
] as const)('with the permission "%s", then "%s", allows tracking: %s', async (status, answer, isAllowed) => {
  jest.spyOn(trackingTransparency, 'getStatus').mockResolvedValueOnce(status);
  jest.spyOn(trackingTransparency, 'request').mockResolvedValueOnce(answer);
  await checkTrackingStatus();
  jest.restoreAllMocks();
  expect(callsOf('firebase', 'facebook')).toEqual([
    ['firebase setCollectionEnabled', isAllowed],
    ['facebook setAdvertiserTrackingEnabled', isAllowed],
  ]);
});

it('sends sixteen device values to Facebook', async () => {
  await checkTrackingStatus();
  await addedToCart('massage');
  const [, , params] = callsOf('facebook').at(-1) ?? [];
  expect(params).toMatchObject({
    Contents: 'massage',
    app_data: { advertiser_tracking_enabled: 1, application_tracking_enabled: 1 },
  });
  const { extinfo } = (params as { app_data: { extinfo: unknown[] } }).app_data;
  expect(extinfo).toHaveLength(16);
  expect(extinfo.every((text) => typeof text === 'string')).toBe(true);
  expect(extinfo[5]).toBe('Galaxy S24');
});

it('tracks an installation once', async () => {
  await logAppOpened();
  await expect(logAppOpened()).resolves.toBe(false);
  expect(names('attribution')).toEqual(['af_first_open']);
});

it('sends the start date of a membership, and the recurrence of a booking', () => {
  trackMembershipEvent({ eventType: 'MembershipMenuClick', currentScreen: 'MyAccount', user: camille });
  for (const weekly_recurrence of [0, 0.5, null])
    trackBookingInfosEvent({
      eventType: 'CancelButtonClick',
      booking: { ...cleaning, weekly_recurrence },
      user: camille,
    });
  const [membership, ...bookings] = callsOf('analytics').map(([, , properties]) => properties);
  expect(membership).toMatchObject({ membershipCreatedAt: '2026-05-04' });
  expect(bookings).toMatchObject([{ recurrence: 'spot', mode: null }, { recurrence: 0.5 }, {}]);
  expect(bookings[2]).not.toHaveProperty('recurrence');
});

it('never throws, and keeps tracking in the other services when some of them fail', async () => {
  for (const service of ['analytics', 'firebase', 'facebook'] as const) standIns.fail(service);
  initTracking('phone-1');
  setUserProperties(camille);
  await trackScreenView({ currentScreen: 'Home' });
  await checkTrackingStatus();
  bookingCreated({
    booking: { ...cleaning, user_first_potential: true },
    mode: 'creation',
    currentScreen: 'Recap',
  });
  await signout();
  await flushPromises();
  expect(names('attribution')).toContain('af_purchase');
  expect(names('messenger')).toContain('booking_created_all');
  expect(notify).toHaveBeenCalled();
});
