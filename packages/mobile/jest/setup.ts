// The navigation asks only once, when it is loaded, whether it runs on a phone.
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
// Tests press faster than any finger, and no window slides away.
jest.mock('@/ui/modals/useIsSettled', () => ({ useIsSettled: () => true }));
jest.mock('@/ui/modals/useWindowTurn', () => ({ useWindowTurn: (isOpen: boolean) => isOpen }));

// Other work may hold the machine up: what a test waits for is looked for longer than the usual second.
jest.mock('@testing-library/react-native', () => {
  const library = jest.requireActual('@testing-library/react-native');
  library.configure({ asyncUtilTimeout: 30_000 });
  return library;
});
