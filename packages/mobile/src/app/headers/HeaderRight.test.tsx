import { NavigationContainer, useRoute } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { mobile } from '@tolvik/common/texts/sets/mobile';
import { setI18nConfig } from '@tolvik/common/texts/translate';
import { Text } from 'react-native';
import { SET_INITIAL_SUCCESS } from '@/data/store/slices/users/actionTypes';
import { createStore } from '@/data/store/store';
import { useMainStackRoute } from '@/navigation/hooks';
import { createPlainStack } from '@/testing/createPlainStack';
import { withProviders } from '@/testing/withProviders';
import { HeaderRight } from './HeaderRight';

const Stack = createPlainStack();
const Step = () => <HeaderRight route={useMainStackRoute()} />;
const SignIn = () => <Text>{JSON.stringify(useRoute().params)}</Text>;

const open = async (name: string, params?: object) => {
  setI18nConfig({ translations: mobile, locale: 'en' });
  const store = createStore();
  await render(
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name={name} component={Step} initialParams={params} />
        <Stack.Screen name="SignIn" component={SignIn} />
      </Stack.Navigator>
    </NavigationContainer>,
    withProviders(store),
  );
  return store;
};

it.each([
  ['LocationSelection', undefined, 'LocationSelection'],
  ['Signup', { nextScreen: 'ChildcareAllowance' }, 'ChildcareAllowance'],
  ['Signup', undefined, undefined],
])('a sign-in from %s with the params %j continues on %s', async (name, params, nextScreen) => {
  await open(name, params);
  await fireEvent.press(screen.getByText('Sign in'));
  const expected = { nextScreen, context: 'booking_tunnel', trackingContext: 'HeaderTunnel' };
  expect(screen.getByText(JSON.stringify(expected))).toBeVisible();
});

it('greets the customer after the sign-in', async () => {
  const store = await open('LocationSelection');
  const payload = { email: 'oliver@tolvik.test', first_name: 'Oliver' };
  await act(() => store.dispatch({ type: SET_INITIAL_SUCCESS, payload }));
  expect(screen.getByText('Hello Oliver!')).toBeVisible();
  expect(screen.queryByText('Sign in')).toBeNull();
});
