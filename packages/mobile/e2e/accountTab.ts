import type { Page } from 'playwright-core';
import type { FRENCH_CUSTOMER } from './openApp.ts';

/** Signs a French customer in, away from any booking. */
export const signInFromAccountTab = async (page: Page, { email, password }: typeof FRENCH_CUSTOMER) => {
  await page.getByRole('tab', { name: 'Compte' }).click();
  await page.getByLabel('Email').fill(email);
  await page.getByLabel('Mot de passe').fill(password);
  await page.getByLabel('Mot de passe').press('Enter');
};
