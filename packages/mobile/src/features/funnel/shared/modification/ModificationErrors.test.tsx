import { render, screen } from '@testing-library/react-native';
import { ScrollToTopContext } from '@/ui/layout/useScrollToTopWhen';
import { ModificationErrors } from './ModificationErrors';

it('scrolls up to a new error, but only once', async () => {
  const scrollToTop = jest.fn();
  const renderErrors = (errors: string[]) => (
    <ScrollToTopContext value={scrollToTop}>
      <ModificationErrors errors={errors} />
    </ScrollToTopContext>
  );

  await render(renderErrors([]));
  expect(scrollToTop).not.toHaveBeenCalled();
  await screen.rerender(renderErrors(['This time has closed']));
  await screen.rerender(renderErrors(['This time has closed']));
  expect(screen.getByText('This time has closed')).toBeOnTheScreen();
  expect(scrollToTop).toHaveBeenCalledTimes(1);
});
