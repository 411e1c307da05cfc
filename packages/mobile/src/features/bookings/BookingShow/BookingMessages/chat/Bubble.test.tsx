import { render, screen } from '@testing-library/react-native';
import { localDateTime } from '@tolvik/common/dates/localDateTime';
import { Bubble } from './Bubble';

it('tells VoiceOver who wrote the message', async () => {
  const user = { _id: 'fatou', name: 'Fatou' };
  const message = { _id: 1, createdAt: localDateTime('2026-07-06'), text: 'Hello', user, system: false };
  await render(<Bubble message={message} isOwn={false} />);
  // VoiceOver skips views that are not accessible.
  expect(screen.getAllByLabelText('Fatou').filter((view) => view.props.accessible)).toHaveLength(1);
});
