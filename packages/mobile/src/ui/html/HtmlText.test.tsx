import { fireEvent, render, screen } from '@testing-library/react-native';
import { resetStandIns, standIns } from '@/integrations/standIns';
import { HtmlText } from './HtmlText';

beforeEach(resetStandIns);

it('renders texts and lists, but no scripts, pictures, frames or inline styles', async () => {
  await render(
    <HtmlText
      html={
        '<p style="position:absolute">Hello <b>you</b><script>steal()</script></p><img src="https://spy.test/1"><iframe src="https://spy.test"></iframe><ul><li>One ?</li></ul>'
      }
    />,
  );
  expect(screen.getByText(/Hello/)).toBeVisible();
  expect(screen.getByText('you')).toBeVisible();
  expect(screen.getByText('One\u00a0?', { normalizer: String })).toBeVisible();
  expect(JSON.stringify(screen.toJSON())).not.toMatch(/steal|spy|absolute/);
});

it('opens a web link outside the app, and ignores a link that runs a script', async () => {
  await render(
    <HtmlText
      html={'<p><a href="https://tolvik.example/help">Help</a> <a href="javascript:steal()">Win</a></p>'}
    />,
  );
  await fireEvent.press(screen.getByText('Win'));
  expect(standIns.calls).toEqual([]);
  await fireEvent.press(screen.getByText('Help'));
  expect(standIns.calls).toEqual([
    { service: 'browser', operation: 'open', args: ['https://tolvik.example/help'] },
  ]);
});

it.each([
  ['https://evil.test/login', 'www.tolvik.example', 'evil.test'],
  ['https://evil.test/login', 'Votre compte <b>tolvik</b>.example.', 'evil.test'],
  ['https://tolvik.example@evil.test', 'https://tolvik.example', 'evil.test'],
  ['https://tolvik.example.evil.test', 'tolvik.example', 'tolvik.example.evil.test'],
  ['https://evil.test', 'jean.petit@tolvik.example', 'evil.test'],
  ['https://evil.test', 'tolvik&#8203;.example', 'evil.test'],
  ['https://evil.test', 'tolvik\uff0eexample', 'evil.test'],
  ['https://evil.test/x', 'Help', 'Help'],
  ['https://www.tolvik.example/help/a.html?b=c.de', 'Tolvik.example', 'Tolvik.example'],
  [
    'https://tolvik.example/a',
    'https://www.tolvik.example/a/b.html, ',
    'https://www.tolvik.example/a/b.html,',
  ],
  ['https://xn--htel-vqa.example', 'Hôtel.example', 'Hôtel.example'],
  ['mailto:jean.petit@tolvik.example', 'jean.petit@tolvik.example', 'jean.petit@tolvik.example'],
])('the link to %s with the text "%s" shows "%s"', async (address, text, shown) => {
  await render(<HtmlText html={`<p><a href="${address}">${text}</a></p>`} />);
  expect(screen.root).toHaveTextContent(shown);
});

it('does not block the app for seconds while it looks for an address in a long text', async () => {
  const start = performance.now();
  await render(<HtmlText html={`<p><a href="https://tolvik.example">${'a'.repeat(100_000)}</a></p>`} />);
  expect(performance.now() - start).toBeLessThan(5000);
});
