import { render, screen } from '@testing-library/react-native';
import { RateStars } from './RateStars';

it.each([
  [3.2, 3, 1, 1],
  [4.2, 4, 1, 0],
  [4.8, 5, 0, 0],
  [0, 0, 0, 5],
  [null, 0, 0, 0],
])('shows a rate of %s as %i full, %i half and %i empty stars', async (rate, full, half, empty) => {
  await render(<RateStars rate={rate} />);
  const stars = [/^full-star-\d$/, /^half-star$/, /^empty-star-\d$/];
  expect(stars.map((id) => screen.queryAllByTestId(id).length)).toEqual([full, half, empty]);
});
