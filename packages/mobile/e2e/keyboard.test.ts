/*
 * Operates the app in a browser and checks where the focus lands, what the focused control does,
 * and whether fields and suggestions stay in view in a low window. Each test opens its own app
 * through `openApp`. Most of them then move with `tabTo`, which presses Tab and reads the focused
 * control through `getFocusedName` until it finds the wanted name. The focus carries over from one
 * step to the next, so steps within a test can't be swapped freely.
 */
import assert from 'node:assert/strict';
import { after, afterEach, it } from 'node:test';
import type { Page } from 'playwright-core';
import { createActions } from './actions.ts';
import { BASKETS } from './baskets.ts';
import { closeApps, closeBrowser, FRENCH_CUSTOMER, openApp } from './openApp.ts';

afterEach(closeApps);
after(closeBrowser);

/**
 * The label wins over the text, because a text field has no text content of its own. If nothing
 * has the focus, browsers report the body, and the result is then the text of the whole page.
 */
const getFocusedName = (page: Page) =>
  page.evaluate(() => {
    const { activeElement } = document;
    return activeElement?.getAttribute('aria-label') ?? activeElement?.textContent ?? '';
  });

/** Presses Tab until the control with this name has the focus. Returns the names of all controls on the way. */
const tabTo = async (page: Page, name: string) => {
  const passed: string[] = [];
  // The list is empty at first, so Tab is pressed at least once, even if the control already has
  // the focus.
  while (passed.at(-1) !== name) {
    // Ends the loop after 40 presses without a match. Without this limit, a control that can't be
    // reached would keep the test running, and nobody would see which names came up instead.
    assert.ok(passed.length < 40, `${name} can’t be reached with the Tab key: ${passed.join(', ')}`);
    await page.keyboard.press('Tab');
    passed.push(await getFocusedName(page));
  }
  return passed;
};

it('edits the profile with the keyboard alone', async () => {
  const { page } = await openApp({ customer: FRENCH_CUSTOMER, route: 'MyAccount' });
  // The previous tab stays visible for a moment.
  await page.getByLabel('Ménage', { exact: true }).waitFor({ state: 'hidden' });
  const passed = await tabTo(page, 'Informations personnelles');
  assert.ok(!passed.includes('Ménage'), 'The hidden tab can be reached');
  await page.keyboard.press('Enter');
  const back = await page.getByRole('button', { name: 'Retour' }).boundingBox();
  assert.ok(back && back.height >= 44, 'The back button is too small');

  await tabTo(page, 'Monsieur');
  await page.keyboard.press('Space');
  await page.getByRole('radio', { name: 'Monsieur', checked: true }).waitFor();

  await tabTo(page, 'Email');
  await page.keyboard.type('@');
  // Takes the focus out of the field, so that the fault is read after the customer has left it
  // with an incomplete address.
  await tabTo(page, 'Supprimer mon compte');
  const email = page.getByRole('textbox', { name: 'Email' });
  // Follows `aria-describedby` to the element with that id. This proves that the message belongs
  // to the field, and isn't just somewhere on the screen. Without the attribute, no element is
  // found and `reason` is undefined.
  const fault = await email.evaluate((field) => ({
    isInvalid: field.ariaInvalid,
    reason: document.getElementById(field.getAttribute('aria-describedby') ?? '')?.textContent,
  }));
  assert.deepEqual(fault, { isInvalid: 'true', reason: "L'email est invalide" });
});

for (const route of ['LocationSelection', 'Signup'] as const)
  it(`shows suggested addresses above a phone’s keyboard on ${route}, and makes room for all of them`, async () => {
    const size = { width: 320, height: 300 };
    const { page } = await openApp({ route, size, standIns: { textSize: 2 } });
    await page.getByRole('textbox', { name: /adresse/i }).fill('12 rue');
    const list = page.getByTestId('woosmap-listbox');
    const first = list.getByRole('button').first();
    await first.waitFor();
    // Waits until the point 20 pixels inside the button's top left corner really hits the button
    // or something in it. While another element covers that point, or it is outside the window,
    // `contains` returns false and the wait goes on.
    await page.waitForFunction(
      (button) => {
        const { left, top } = button?.getBoundingClientRect() ?? new DOMRect();
        return button?.contains(document.elementFromPoint(left + 20, top + 20));
      },
      await first.elementHandle(),
    );

    // Browsers also scroll to what is outside the layout, but phones don't.
    const hiddenHeight = await list.evaluate((element) => {
      // Climbs until the parent is the one that scrolls, so `content` ends up as the scrolled
      // element itself. If the list ends at 700 and the content at 650, the last 50 points can't
      // be scrolled to. A negative result means that there is room left.
      let content = element;
      while (content.parentElement && getComputedStyle(content.parentElement).overflowY !== 'auto')
        content = content.parentElement;
      return element.getBoundingClientRect().bottom - content.getBoundingClientRect().bottom;
    });
    assert.ok(hiddenHeight < 1, `Phones can't reach the last ${hiddenHeight} points`);
  });

it('scrolls down below the password, but keeps it visible with enlarged text', async () => {
  const size = { width: 390, height: 400 };
  const { page } = await openApp({ route: 'Signup', size, standIns: { textSize: 2 } });
  const password = page.getByLabel('Mot de passe');
  await password.focus();
  await page.waitForFunction(
    (field) => field && field.getBoundingClientRect().top < 100,
    await password.elementHandle(),
  );
  // The field may still be moving when it passes the limit of 100, so its position is measured
  // after a pause.
  await page.waitForTimeout(500);
  const header = await page.getByRole('button', { name: 'Retour' }).boundingBox();
  const field = await password.boundingBox();
  // The lower edge of the back button counts as the end of the header: with a button at 10 that is
  // 44 high, the field has to start below 54.
  assert.ok(header && field && field.y > header.y + header.height, 'The password is behind the header');
});

it('opens the privacy policy with the keyboard alone', async () => {
  const { page } = await openApp({ route: 'Signup' });
  await tabTo(page, 'Politique de confidentialité');
  // Starts to listen before the key is pressed, as the event could otherwise be missed. It must
  // not be awaited here, because the tab only opens after Enter.
  const tab = page.waitForEvent('popup');
  await page.keyboard.press('Enter');
  assert.match((await tab).url(), /privacy/);
});

it('selects a suggested address with the keyboard alone, or skips the suggestions', async () => {
  const { page } = await openApp({ route: 'LocationSelection' });
  const field = page.getByRole('textbox');
  const list = page.getByTestId('woosmap-listbox');
  await field.focus();
  await page.keyboard.type('12 rue');
  await list.waitFor();
  await tabTo(page, 'Connectez-vous pour afficher vos adresses récentes');
  await list.waitFor({ state: 'detached' });

  // The text is still in the field, so the focus alone has to bring the suggestions back.
  await field.focus();
  await list.waitFor();
  await tabTo(page, '12 Rue des Martyrs, 75009 Paris, France');
  await page.keyboard.press('Enter');
  await page.waitForFunction(() => document.querySelector('input')?.value.includes('75009'));
  await list.waitFor({ state: 'detached' });
});

it('leaves the text field of the childcare activities with the Tab key, and keeps its activity selected', async () => {
  const { page } = await openApp({ route: 'ChildcareActivities', basket: BASKETS.babysitting });
  await page.getByRole('checkbox', { name: 'Autre' }).waitFor();
  // If the text field kept the focus, `tabTo` would fail after 40 presses.
  await tabTo(page, 'Panier fermé');
  await page.getByRole('checkbox', { name: 'Autre', checked: true }).waitFor();
});

for (const { route, basket, opener, dialog } of [
  {
    route: 'CleaningOptions',
    basket: BASKETS.regularCleaning,
    opener: 'Details Ironing',
    dialog: 'Ironing',
  },
  { route: 'Recap', basket: BASKETS.massage, opener: 'Add a discount code', dialog: 'Discount code' },
] as const)
  it(`closes the dialog “${dialog}” with the Escape key, and goes on where it was opened`, async () => {
    const { page } = await openApp({ language: 'en', customer: FRENCH_CUSTOMER, route, basket });
    // `press` focuses the button before it sends the key, which makes it the place to return to.
    await page.getByRole('button', { name: opener }).press('Enter');
    await page.getByRole('dialog', { name: dialog }).waitFor();
    await page.keyboard.press('Escape');
    await createActions(page).waitForDialogToClose();
    assert.equal(await getFocusedName(page), opener);
  });
