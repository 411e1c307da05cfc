import type { Page } from 'playwright-core';
import type { ScreenName } from '../src/navigation/featureScreens.ts';
import { FRENCH_CUSTOMER, waitForRoute } from './openApp.ts';

type Name = string | RegExp;

/** What a customer does on their way to a booking, by what they read. */
export const takeSteps = (page: Page) => {
  const press = (name: Name) => page.getByRole('button', { name, exact: true }).click();
  const signIn = async () => {
    await page.getByLabel('Email').fill(FRENCH_CUSTOMER.email);
    await page.getByLabel('Mot de passe').fill(FRENCH_CUSTOMER.password);
    await page.getByLabel('Mot de passe').press('Enter');
  };
  return {
    press,
    signIn,
    choose: (name: Name) => page.getByRole('radio', { name, exact: true }).click(),
    tick: (name: Name) => page.getByRole('checkbox', { name }).click(),
    add: (service: string) => page.getByRole('switch', { name: service, exact: true }).click(),
    /** From the sign-up that stands in the way of a booking. */
    signInInstead: async () => {
      await press('Connectez-vous ici');
      await signIn();
    },
    /** Away from any booking. */
    signInFromAccountTab: async () => {
      await page.getByRole('tab', { name: 'Compte' }).click();
      await signIn();
    },
    arriveAt: (route: ScreenName) => waitForRoute(page, route),
    goOnTo: async (route: ScreenName) => {
      await press('Suivant');
      await waitForRoute(page, route);
    },
  };
};
