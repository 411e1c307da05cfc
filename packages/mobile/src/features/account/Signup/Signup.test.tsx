import { act, screen } from '@testing-library/react-native';
import { actions } from '@/data/store/actions';
import { openMainStack } from '../../../../jest/openMainStack';
import { CAMILLE } from '../../../../jest/openMarketplace';
import { closePhone, openPhone, store } from '../../../../jest/phone';
import { Signup } from './Signup';

beforeEach(openPhone);
afterEach(closePhone);

it('closes when the response to an earlier sign-in arrives', async () => {
  await openMainStack(store, { Signup });
  expect(screen.getByLabelText('First name')).toBeVisible();
  await act(() => store.dispatch(actions.users.signin(CAMILLE)));
  await screen.findByText('Home');
});
