import { CommonActions, NavigationContainer } from '@react-navigation/native';
import { act, render, screen } from '@testing-library/react-native';
import { mobile } from '@tolvik/common/texts/sets/mobile';
import { setI18nConfig } from '@tolvik/common/texts/translate';
import { Provider } from 'react-redux';
import { createStore } from '@/data/store/store';
import { navigationRef } from '@/navigation/navigationRef';
import type { MainStackRouteName } from '@/navigation/params';
import { MainNavigator } from './MainNavigator';
import { CARD_SCREENS, MODAL_SCREENS } from './mainStackScreens';

// The screens have tests of their own. Without them, all that is in sight is a header.
jest.mock('./mainStackScreens', () => {
  const screens = jest.requireActual('./mainStackScreens');
  const empty = (group: object) =>
    Object.fromEntries(Object.keys(group).map((name) => [name, () => () => null]));
  return { CARD_SCREENS: empty(screens.CARD_SCREENS), MODAL_SCREENS: empty(screens.MODAL_SCREENS) };
});

const NO_HEADER: MainStackRouteName[] = [
  'Loader',
  'InstantTaxCreditWebview',
  'CelebrationOrder',
  'MainTabs',
  'AddCreditCardModal',
  'DeleteCreditCardModal',
  'GoodConductModal',
  'ProGenderModal',
  'PromoCodeModal',
];
const NO_TITLE: MainStackRouteName[] = [
  'AccountDeleteConfirmation',
  'BookingProDetails',
  'BookingShow',
  'BookingStatusDetails',
  'ChildcareRecurrentSummary',
  'CustomerProfile',
  'ForgottenPassword',
  'MembershipManagement',
  'NewsfeedArticle',
  'PauseRecurrenceConfirmation',
  'PauseRecurrencePickDateRange',
  'RecurrenceOrderDetails',
];
const HEADERS: Partial<Record<MainStackRouteName, string[]>> = {
  ...Object.fromEntries(NO_HEADER.map((name) => [name, []])),
  ...Object.fromEntries(NO_TITLE.map((name) => [name, ['arrow']])),
  AdministrativeDocuments: ['arrow', 'My certificates'],
  Diagnostic: ['arrow', 'Diagnostic'],
  PaymentMethods: ['arrow', 'Payment methods '],
  Sponsorship: ['arrow', 'Sponsorship'],
  SignIn: ['arrow', 'logo', 'Back'],
};
const FUNNEL_HEADER = ['arrow', 'logo', 'Back', 'Sign in'];

const describeHeader = () => [
  ...screen.queryAllByRole('button', { name: 'Back' }).map(() => 'arrow'),
  ...screen.queryAllByRole('button', { name: 'Tolvik' }).map(() => 'logo'),
  ...screen.queryAllByText(/./).map((text) => [text.props.children].flat().join('')),
];

it('opens every route by its name, under its header', async () => {
  jest.useFakeTimers();
  setI18nConfig({ translations: mobile, locale: 'en' });
  await render(
    <Provider store={createStore()}>
      <NavigationContainer ref={navigationRef}>
        <MainNavigator />
      </NavigationContainer>
    </Provider>,
  );
  const names = Object.keys({ ...CARD_SCREENS, ...MODAL_SCREENS }) as MainStackRouteName[];
  for (const name of names) {
    // In one step, which draws the screens half as often.
    await act(() => {
      if (navigationRef.canGoBack()) navigationRef.goBack();
      navigationRef.dispatch(CommonActions.navigate('MainStack', { screen: name }));
    });
    await act(() => jest.runAllTimers());
    expect([navigationRef.getCurrentRoute()?.name, ...describeHeader()]).toEqual([
      name,
      ...(HEADERS[name] ?? FUNNEL_HEADER),
    ]);
  }
});
