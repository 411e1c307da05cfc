/*
 * Opens the keyboard under each system's name and expects one match each time. The name must be
 * replaced before the render, because the keyboard behaviour may depend on it.
 */
import { render } from '@testing-library/react-native';
import { Platform } from 'react-native';
import { openKeyboard } from '@/testing/openKeyboard';
import { KeyboardAvoidingContainer } from './KeyboardAvoidingContainer';

it.each(['ios', 'android'] as const)('keeps its content above the keyboard on %s', async (system) => {
  jest.replaceProperty(Platform, 'OS', system);
  await render(<KeyboardAvoidingContainer withKeyboard>{null}</KeyboardAvoidingContainer>);
  expect(await openKeyboard()).toHaveLength(1);
  jest.restoreAllMocks();
});
