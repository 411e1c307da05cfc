import { fireEvent, render, screen } from '@testing-library/react-native';
import { WebView } from './webView';

jest.mock('react-native-webview', () => ({ WebView: 'WebView' }));

const openPage = async () => {
  const onMessage = jest.fn();
  await render(<WebView url="https://host/form" headers={{}} onMessage={onMessage} testID="page" />);
  return onMessage;
};

it('only passes on messages from pages of the same site', async () => {
  const onMessage = await openPage();
  for (const url of ['https://host.evil/form', 'http://host/form', 'https://host/done'])
    await fireEvent(screen.getByTestId('page'), 'message', { nativeEvent: { url, data: url } });
  expect(onMessage.mock.calls).toEqual([['https://host/done']]);
});
