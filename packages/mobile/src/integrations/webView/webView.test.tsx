import { fireEvent, render, screen } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';
import { resetStandIns, standIns } from '@/integrations/standIns';
import { WebView } from './webView';

jest.mock('react-native-webview', () => ({ WebView: 'WebView' }));

const onFail = jest.fn();
const openPage = async () => {
  const onMessage = jest.fn();
  const listeners = { onMessage, onFail };
  await render(<WebView url="https://host/form" headers={{}} {...listeners} testID="page" />);
  return onMessage;
};

it('only passes on messages from pages of the same site', async () => {
  const onMessage = await openPage();
  for (const url of ['https://host.evil/form', 'http://host/form', 'https://host/done'])
    await fireEvent(screen.getByTestId('page'), 'message', { nativeEvent: { url, data: url } });
  expect(onMessage.mock.calls).toEqual([['https://host/done']]);
});

it('reports a page that can’t be loaded, but not a form with invalid fields', async () => {
  await openPage();
  const page = screen.getByTestId('page');
  await fireEvent(page, 'httpError', { nativeEvent: { statusCode: 422 } });
  expect(onFail).not.toHaveBeenCalled();
  await fireEvent(page, 'httpError', { nativeEvent: { statusCode: 500 } });
  await fireEvent(page, 'error');
  expect(onFail).toHaveBeenCalledTimes(2);
});

describe('a link', () => {
  const follow = async (url: string) => {
    resetStandIns();
    const { onShouldStartLoadWithRequest } = screen.getByTestId('page').props;
    const loadsInside = onShouldStartLoadWithRequest({ url });
    await AccessibilityInfo.isScreenReaderEnabled();
    return { loadsInside, opened: standIns.calls.map(({ args }) => args[0]) };
  };
  const BANK = 'bank://confirm?id=1';

  it('to a web page stays in the web view', async () => {
    await openPage();
    await fireEvent(screen.getByTestId('page'), 'touchStart');
    for (const url of ['https://host.other/form', 'about:srcdoc'])
      expect(await follow(url)).toEqual({ loadsInside: true, opened: [] });
  });

  it('to another app opens it after a tap or for a screen reader, but not by itself', async () => {
    await openPage();
    expect(await follow(BANK)).toEqual({ loadsInside: false, opened: [] });

    jest.mocked(AccessibilityInfo.isScreenReaderEnabled).mockResolvedValueOnce(true);
    expect(await follow(BANK)).toEqual({ loadsInside: false, opened: [BANK] });

    jest.useFakeTimers();
    await fireEvent(screen.getByTestId('page'), 'touchStart');
    expect(await follow('mailto:help@host')).toEqual({ loadsInside: false, opened: ['mailto:help@host'] });
    jest.advanceTimersByTime(10_000);
    expect((await follow(BANK)).opened).toEqual([]);
    jest.useRealTimers();
  });
});
