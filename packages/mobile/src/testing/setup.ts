// React Navigation's `use-latest-callback` only checks at import time whether it runs in React Native.
Object.defineProperty(navigator, 'product', { value: 'ReactNative', configurable: true });
require('use-latest-callback');
Reflect.deleteProperty(navigator, 'product');

jest.mock(
  'react-native-safe-area-context',
  () => require('react-native-safe-area-context/jest/mock').default,
);
jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);
jest.mock('react-native-worklets', () => require('react-native-worklets/src/mock'));
jest.mock('@gorhom/bottom-sheet', () => ({ __esModule: true, ...require('@gorhom/bottom-sheet/mock') }));
// Skips the delay between two dialogs, for which tests would have to wait.
jest.mock('@/ui/modals/runAfterClosing', () => ({
  runAfterClosing: (callback: () => void) => callback(),
}));

jest.mock('@testing-library/react-native', () => {
  // Unmounts at once. The library's own cleanup first waits, and responses that arrive meanwhile cause warnings.
  global.afterEach(() => library.cleanup());
  const library = jest.requireActual('@testing-library/react-native');
  // The default of one second is too short on a busy machine. Locally, the limit is no longer than a toast is shown: a test
  // that only passes once it has gone fails.
  library.configure({ asyncUtilTimeout: process.env.CI ? 30_000 : 5_000 });
  return library;
});
