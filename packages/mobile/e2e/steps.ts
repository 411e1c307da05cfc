import type { Page } from 'playwright-core';
import type { ScreenName } from '../src/navigation/featureScreens.ts';
import { waitForRoute } from './openApp.ts';

type Name = string | RegExp;

/** What a customer does on their way to a booking, by what they read. */
export const takeSteps = (page: Page) => {
  const press = (name: Name) => page.getByRole('button', { name, exact: true }).click();
  return {
    press,
    choose: (name: Name) => page.getByRole('radio', { name, exact: true }).click(),
    tick: (name: Name) => page.getByRole('checkbox', { name }).click(),
    add: (service: string) => page.getByRole('switch', { name: service, exact: true }).click(),
    arriveAt: (route: ScreenName) => waitForRoute(page, route),
    goOnTo: async (route: ScreenName) => {
      await press('Suivant');
      await waitForRoute(page, route);
    },
  };
};
