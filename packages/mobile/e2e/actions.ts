import type { Page } from 'playwright-core';
import type { ScreenName } from '../src/navigation/featureScreens.ts';
import { FRENCH_CUSTOMER, waitForRoute } from './openApp.ts';

type Name = string | RegExp;

/** The customer's actions, which find controls by their visible names. */
export const createActions = (page: Page) => {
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
    /** From the sign-up in the booking funnel. */
    signInInstead: async () => {
      await press('Connectez-vous ici');
      await signIn();
    },
    /** Outside the booking funnel. */
    signInFromAccountTab: async () => {
      await page.getByRole('tab', { name: 'Compte' }).click();
      await signIn();
    },
    arriveAt: (route: ScreenName) => waitForRoute(page, route),
    /** Finds dialogs by `aria-modal`, because they get their role only at the end of their opening animation. */
    waitForDialogToClose: () => page.locator('[aria-modal]').first().waitFor({ state: 'detached' }),
    goOnTo: async (route: ScreenName) => {
      await press('Suivant');
      await waitForRoute(page, route);
    },
  };
};
