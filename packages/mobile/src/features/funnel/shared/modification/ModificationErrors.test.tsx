import { render, screen } from '@testing-library/react-native';
import { ScrollToTopContext } from '@/ui/layout/useShowTop';
import { ModificationErrors } from './ModificationErrors';

it('takes whoever has scrolled down to a refusal once, and lets them scroll away from it', async () => {
  const scrollToTop = jest.fn();
  const show = (errors: string[]) => (
    <ScrollToTopContext value={scrollToTop}>
      <ModificationErrors errors={errors} />
    </ScrollToTopContext>
  );

  await render(show([]));
  expect(scrollToTop).not.toHaveBeenCalled();
  await screen.rerender(show(['This time has closed']));
  await screen.rerender(show(['This time has closed']));
  expect(screen.getByText('This time has closed')).toBeOnTheScreen();
  expect(scrollToTop).toHaveBeenCalledTimes(1);
});
