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
