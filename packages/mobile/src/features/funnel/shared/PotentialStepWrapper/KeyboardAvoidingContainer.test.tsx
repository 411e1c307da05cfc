import { render } from '@testing-library/react-native';
import { Platform } from 'react-native';
import { openKeyboard } from '../../../../../jest/openKeyboard';
import { KeyboardAvoidingContainer } from './KeyboardAvoidingContainer';

it.each(['ios', 'android'] as const)('leaves to the keyboard of %s what it covers', async (system) => {
  jest.replaceProperty(Platform, 'OS', system);
  await render(<KeyboardAvoidingContainer withKeyboard>{null}</KeyboardAvoidingContainer>);
  expect(await openKeyboard()).toHaveLength(1);
  jest.restoreAllMocks();
});
