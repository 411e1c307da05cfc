import { render, screen } from '@testing-library/react-native';
import { Platform } from 'react-native';
import { openKeyboard } from '@/testing/openKeyboard';
import { Modal } from '@/ui/modals/Modal';
import { RouteModal } from '@/ui/modals/RouteModal';
import { ScreenLayout } from './ScreenLayout';

describe.each(['ios', 'android'] as const)('on %s', (system) => {
  beforeEach(() => jest.replaceProperty(Platform, 'OS', system));
  afterEach(() => jest.restoreAllMocks());

  it.each([
    ['a screen', <ScreenLayout key="screen" />],
    ['a dialog', <Modal key="dialog" isOpen />],
    ['a dialog with a route', <RouteModal key="route" onClose={jest.fn()} />],
  ])('%s leaves room for the keyboard, and a tap does not just close it', async (_name, element) => {
    await render(element);
    expect(await openKeyboard()).toHaveLength(1);
    const [scrollView] = screen.container.queryAll(({ type }) => type === 'RCTScrollView');
    expect(scrollView?.props).toMatchObject({ keyboardShouldPersistTaps: 'handled' });
  });
});
